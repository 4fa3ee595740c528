import type { ComponentProps } from 'react';
import { Button } from '../components';
import { FooterBar } from '../ui/layout';

/** The large button that stays at the foot of a screen. */
export function BottomBar(props: ComponentProps<typeof Button>) {
  return (
    <FooterBar>
      <Button size="grande" {...props} />
    </FooterBar>
  );
}
