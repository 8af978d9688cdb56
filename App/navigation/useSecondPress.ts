import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useRef } from 'react';

const DOUBLE_PRESS = 300;

/** Tells at which moment a press is the second half of a double one, whose first half has opened another screen. */
export function useSecondPress() {
  const navigation = use(NavigationContainerRefContext);
  const first = useRef({ at: Number.NEGATIVE_INFINITY, route: navigation?.getCurrentRoute() });
  return (at: number): boolean => {
    const route = navigation?.getCurrentRoute();
    if (at - first.current.at < DOUBLE_PRESS && route !== first.current.route) return true;
    first.current = { at, route };
    return false;
  };
}
