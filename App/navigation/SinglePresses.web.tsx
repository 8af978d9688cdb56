import type { MouseEvent, PropsWithChildren } from 'react';
import { useSecondPress } from './useSecondPress';

/** In a browser a button listens to the click, which counts the presses on one spot. */
export function SinglePresses({ children }: PropsWithChildren) {
  const isSecond = useSecondPress();
  const check = (event: MouseEvent) => {
    if (!isSecond(event.timeStamp) || event.detail < 2) return;
    event.preventDefault();
    event.stopPropagation();
  };
  return (
    <div onClickCapture={check} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
