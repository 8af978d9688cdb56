import type {
  NavigationAction,
  ParamListBase,
  RouteProp,
  Router,
  RouterConfigOptions,
  TabNavigationState,
} from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { Fragment, type ReactElement } from 'react';
import { ScreenCodes } from '../../core/screenCodes';

type Tabs = TabNavigationState<ParamListBase>;
type Step = Tabs['history'][number];

/** However one comes to these, they are as they were left. */
const LASTING: readonly string[] = [ScreenCodes.core.home, ScreenCodes.core.menu];

/** The map would take long to mount anew: each opening changes what it shows. */
const CHANGING: readonly string[] = [ScreenCodes.services.map];

let openings = 0;

const isMerged = ({ payload }: NavigationAction) => payload !== undefined && 'merge' in payload && payload.merge;

const ownParameters = ({ params }: Step) => ({ ...params, opening: undefined, webview: undefined });

/** Whether both steps show the same, also when different entries of the menu have led there. */
const isSameStep = (one: Step, other: Step) =>
  one.key === other.key && isEqual(ownParameters(one), ownParameters(other));

/** Of the many screens a person opens a few: only those have a route, for each change goes through all routes. */
function onlyOpened(state: Tabs): Tabs {
  const opened = state.routes[state.index];
  return opened ? { ...state, routes: [opened], index: 0 } : state;
}

function withRoute(state: Tabs, { payload }: NavigationAction, { routeNames, routeParamList }: RouterConfigOptions) {
  const name = payload && 'name' in payload ? routeNames.find((candidate) => candidate === payload.name) : undefined;
  if (!name || state.routes.some((route) => route.name === name)) return state;
  const route = { name, key: `${name}-${state.key}`, params: routeParamList[name] };
  return { ...state, routes: [...state.routes, route] };
}

/**
 * Numbers the openings, and each gets a screen of its own. A step back brings the former number with it: the screen is
 * there as it was left or, where it has shown another record since, mounted anew with the former one. Merged parameters
 * are handed back: the screen gets them as it is, and what was opened from it leaves the history.
 */
export const openingRouter = <Action extends NavigationAction>(tabs: Router<Tabs, Action>) => ({
  getInitialState: (options: RouterConfigOptions) => onlyOpened(tabs.getInitialState(options)),

  getRehydratedState: (...[state, options]: Parameters<typeof tabs.getRehydratedState>) =>
    state.stale === false ? state : onlyOpened(tabs.getRehydratedState(state, options)),

  getStateForAction(...[state, action, options]: Parameters<typeof tabs.getStateForAction>) {
    const next = tabs.getStateForAction(withRoute(state, action, options), action, options);
    if (action.type !== 'NAVIGATE' || next?.stale !== false) return next;
    const opened = next.routes[next.index];
    if (!opened) return next;

    const { key, name } = opened;
    const keepsScreen = isMerged(action) || LASTING.includes(name);
    const params = keepsScreen ? opened.params : { ...opened.params, opening: ++openings };
    const step: Step = { type: 'route', key, params };
    const place = isMerged(action) ? state.history.findLastIndex((former) => former.key === key) : -1;
    const before =
      place < 0 ? state.history.filter((former) => !isSameStep(former, step)) : state.history.slice(0, place);
    return {
      ...next,
      routes: next.routes.map((route) => (route === opened ? { ...route, params } : route)),
      history: [...before, step],
    };
  },
});

interface OpenedScreenProps {
  route: RouteProp<ParamListBase & Record<string, { opening?: number } | undefined>>;
  children: ReactElement;
}

/** A navigator's `screenLayout`: another opening is another screen, but for the map. */
export const openedScreen = ({ route, children }: OpenedScreenProps) => (
  <Fragment key={CHANGING.includes(route.name) ? undefined : route.params?.opening}>{children}</Fragment>
);
