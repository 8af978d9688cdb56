import type { ComponentType } from 'react';
import type { IllustrationProps } from '../../Assets/illustrations/illustrations';
import type { RouteName } from '../routes';
import { defineSlice } from '../store/defineSlice';

export type EntryId = string | number;

/** What is needed to draw and open an entry; the app's own entries and opened links have no more than this. */
export interface ScreenEntry {
  id?: EntryId;
  title?: string | null;
  /** The image of the theme that is drawn for the entry. */
  iconName?: string;
  /** The app screen that the entry opens. */
  key?: string;
  /** The kind of web-view screen that shows the entry; it has no `key` then. */
  webviewScreen?: string;
  url?: string;
  own_content_id?: EntryId;
}

export interface MenuEntry extends ScreenEntry {
  id: EntryId;
  section?: EntryId;
  parent_id?: EntryId;
  highPriority: boolean;
  featuredLink: boolean;
  children?: MenuEntry[];
}

export interface MenuArea {
  name?: string;
  value?: EntryId;
  /** The code by which a host app names the area. */
  label?: string;
  link_enlace?: string;
  link_name?: string;
  link_icon?: string;
  /** What the menu shows of the area; the rest stands on the area's own screen. */
  menuItems: MenuEntry[];
  lowPriorityItems: MenuEntry[];
}

export interface OwnContentLink {
  name: string;
  url: string;
}

export interface OwnContentLocation {
  direccion: string;
  lat: string | number;
  lng: string | number;
}

export interface OwnContentSection {
  name?: string;
  content?: string;
  files?: OwnContentLink[];
  links?: OwnContentLink[];
  videos?: { link: string; title?: string }[];
  locations?: OwnContentLocation[];
  /** Addresses separated by commas. */
  related_images?: string;
}

export interface OnboardingSlide {
  key?: string;
  title: string;
  description: string;
  illustration: ComponentType<IllustrationProps>;
  /** The slide can be skipped with a button of its own. */
  skippable: boolean;
  /** `screen` must be available for the slide to be shown; the button opens it, or only moves on with `skip`. */
  button: { title: string; screen: RouteName; skip?: boolean };
}

export interface WebViewState {
  back: boolean;
  forward: boolean;
  refresh: boolean;
  share: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
  /** The entry on show in a web view or as own content. */
  childData: ScreenEntry | null;
  /** The entry whose children are listed. */
  parentData: MenuEntry | null;
  /** Every entry that the user may open; null while there is no menu. */
  webviewScreensFlat: MenuEntry[] | null;
  menuData: MenuArea[] | null;
  /** The content asked for last. */
  ownContentId: EntryId | null;
  ownContentDetail: OwnContentSection[] | null;
  ownContentLoading: boolean;
  onboardingSlides: OnboardingSlide[] | null;
}

declare module '../store/StoreState' {
  interface StoreState {
    webview: WebViewState;
  }
}

const INITIAL_STATE: WebViewState = {
  back: false,
  forward: false,
  refresh: false,
  share: false,
  canGoBack: false,
  canGoForward: false,
  childData: null,
  parentData: null,
  webviewScreensFlat: null,
  menuData: null,
  ownContentId: null,
  ownContentDetail: null,
  ownContentLoading: false,
  onboardingSlides: null,
};

export const webviewSlice = defineSlice(
  'webview',
  INITIAL_STATE,
  {
    callWebViewBack: () => ({}),
    callWebViewForward: () => ({}),
    callWebViewRefresh: () => ({}),
    callWebViewShare: () => ({}),
    resetWebViewBack: () => ({}),
    resetWebViewForward: () => ({}),
    resetWebViewRefresh: () => ({}),
    resetWebViewShare: () => ({}),
    setCanGoBack: (enabled: boolean) => ({ enabled }),
    setCanGoForward: (enabled: boolean) => ({ enabled }),
    setWebViewData: (data?: ScreenEntry) => ({ data }),
    setWebviewScreens: (flatScreens?: MenuEntry[], menuData?: MenuArea[]) => ({ flatScreens, menuData }),
    setWebviewParentData: (data: MenuEntry) => ({ data }),
    setOnboardingSlides: (onboardingSlides: OnboardingSlide[]) => ({ onboardingSlides }),
    ownContentDetailRequest: (id: EntryId) => ({ id }),
    ownContentDetailSuccess: (data: OwnContentSection[]) => ({ data }),
    ownContentDetailFailure: (error: string) => ({ error }),
  },
  {
    callWebViewBack: () => ({ back: true }),
    callWebViewForward: () => ({ forward: true }),
    callWebViewRefresh: () => ({ refresh: true }),
    callWebViewShare: () => ({ share: true }),
    resetWebViewBack: () => ({ back: false }),
    resetWebViewForward: () => ({ forward: false }),
    resetWebViewRefresh: () => ({ refresh: false }),
    resetWebViewShare: () => ({ share: false }),
    setCanGoBack: (_state, { enabled }) => ({ canGoBack: enabled }),
    setCanGoForward: (_state, { enabled }) => ({ canGoForward: enabled }),
    setWebViewData: (_state, { data = null }) => ({ childData: data }),
    setWebviewScreens: (_state, { flatScreens = null, menuData = null }) => ({
      webviewScreensFlat: flatScreens,
      menuData,
    }),
    setWebviewParentData: (_state, { data }) => ({ parentData: data }),
    setOnboardingSlides: (_state, { onboardingSlides }) => ({ onboardingSlides }),
    ownContentDetailRequest: (_state, { id }) => ({
      ownContentLoading: true,
      ownContentDetail: null,
      ownContentId: id,
    }),
    ownContentDetailSuccess: (_state, { data }) => ({ ownContentLoading: false, ownContentDetail: data }),
    ownContentDetailFailure: () => ({ ownContentLoading: false }),
  },
  ['webviewScreensFlat', 'menuData'],
);

export const { Types: WebViewTypes, Actions: WebViewActions } = webviewSlice;
export default WebViewActions;
