/*
 * Lets a marker be dragged and moved by arrow keys in a browser.
 */
import type { ViewStyle } from 'react-native';

const noScrolling = { touchAction: 'none', userSelect: 'none' };
export const dragArea: ViewStyle = { ...noScrolling, cursor: 'pointer' };

const DIRECTIONS: Partial<Record<string, 1 | -1>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

export const keySteps = (step: (direction: 1 | -1) => void) => ({
  onKeyDown(event: KeyboardEvent) {
    const direction = DIRECTIONS[event.key];
    if (!direction) return;
    // The arrow keys would otherwise scroll the page too; other keys have returned already and
    // keep their effect.
    event.preventDefault();
    step(direction);
  },
});
