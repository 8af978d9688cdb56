/*
 * Gathers what the app needs to run the feature: its slices, its request actions bound to
 * workflows, its routes and its widget. A request dispatched by the screen or the widget reaches
 * its workflow through these bindings, and the action that the workflow returns changes the slice.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyWidget } from '../../navigation/widgets/lazyWidget';
import { SocialNetworksApi } from './SocialNetworksApi';
import { SocialNetworksTypes, socialSlice } from './socialSlice';
import { getContactsSocial, getSocialNetworksMenu } from './socialWorkflows';
import { TwitterApi } from './TwitterApi';
import { TwitterTypes, twitterSlice } from './twitterSlice';
import { getTweets } from './twitterWorkflows';

const { socialNetworks, twitter } = ScreenCodes.services;
const SocialNetworksScreen = lazyScreen(() => import('./screens/SocialNetworksScreen'), 'SocialNetworksScreen');

/**
 * Both service codes open the same list of accounts; the tweets themselves are offered as a
 * widget, not as a route.
 */
export const social: Feature = {
  slices: [socialSlice, twitterSlice],
  bindings: [
    latest(SocialNetworksTypes.CONTACTS_SOCIAL_REQUEST, getContactsSocial, SocialNetworksApi),
    latest(SocialNetworksTypes.SOCIAL_NETWORKS_MENU_REQUEST, getSocialNetworksMenu, SocialNetworksApi),
    latest(TwitterTypes.TWITTER_REQUEST, getTweets, TwitterApi),
  ],
  routes: { [socialNetworks]: SocialNetworksScreen, [twitter]: SocialNetworksScreen },
  widgets: { twitter: lazyWidget(() => import('./widgets/Tweets'), 'Tweets') },
};
