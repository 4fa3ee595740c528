import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ErrorComponent } from '../feedback/ErrorComponent';
import { DinamicHeader } from '../header/DinamicHeader';
import { Screen } from '../layout/Screen';

interface FailedScreenProps {
  /** Whether the navigator draws a header, with the way back. */
  hasHeader: boolean;
  retry: () => void;
}

/** Replaces a screen that could not be drawn. */
export function FailedScreen({ hasHeader, retry }: FailedScreenProps) {
  const navigation = useNavigation();
  const { params } = useRoute();
  const failedWith = useRef(params);
  const drawAgain = useEffectEvent(retry);

  // With another record the screen may draw.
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
