import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useRef } from 'react';

const DOUBLE_PRESS = 300;

/** Tells at which moment a press is the second half of a double one, whose first half has opened another screen. */
export function useSecondPress() {
  const navigation = use(NavigationContainerRefContext);
  const first = useRef<{ at: number; screen?: string }>({ at: Number.NEGATIVE_INFINITY });
  return (at: number): boolean => {
    const screen = navigation?.getCurrentRoute()?.key;
    if (at - first.current.at < DOUBLE_PRESS && screen !== first.current.screen) return true;
    first.current = { at, screen };
    return false;
  };
}
