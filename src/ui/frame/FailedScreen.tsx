import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ErrorComponent } from '../feedback/ErrorComponent';
import { DinamicHeader } from '../header/DinamicHeader';
import { Screen } from '../layout/Screen';

interface FailedScreenProps {
  /** Whether the navigator draws a header with a back button. */
  hasHeader: boolean;
  retry: () => void;
}

/** Replaces a screen that threw an error while it was drawn. */
export function FailedScreen({ hasHeader, retry }: FailedScreenProps) {
  const navigation = useNavigation();
  const { params } = useRoute();
  const failedWith = useRef(params);
  const drawAgain = useEffectEvent(retry);

  // Tries again if the screen gets other parameters, because the error may belong to the last record.
  useEffect(() => {
    if (params !== failedWith.current) drawAgain();
  }, [params]);

  return (
    <Screen edges={hasHeader ? [] : ['top', 'left', 'right']}>
      {!hasHeader && <DinamicHeader back={navigation.canGoBack()} />}
      <ErrorComponent callback={retry} />
    </Screen>
  );
}
