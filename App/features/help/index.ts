/*
 * Registers help with the app: its slice, the workflow behind each request action, and two screens
 * that are imported when they are needed. The bindings pass HelpApi to the workflows as their
 * first argument, which is why the workflows import it just as a type.
 */
import { ScreenCodes } from '../../core/screenCodes';
import { latest } from '../../core/store/bindings';
import type { Feature } from '../../navigation/feature';
import { lazyScreen } from '../../navigation/lazyScreen';
import { HelpApi } from './HelpApi';
import { HelpTypes, helpSlice } from './helpSlice';
import { getHelp, getHelpContact, getHelpTags } from './helpWorkflows';

export const help: Feature = {
  slices: [helpSlice],
  bindings: [
    latest(HelpTypes.HELP_REQUEST, getHelp, HelpApi),
    latest(HelpTypes.TAGS_HELP_REQUEST, getHelpTags, HelpApi),
    latest(HelpTypes.HELP_CONTACT_REQUEST, getHelpContact, HelpApi),
  ],
  routes: {
    [ScreenCodes.core.help]: lazyScreen(() => import('./screens/HelpScreen'), 'HelpScreen'),
    [ScreenCodes.publicAccess.publicHelp]: lazyScreen(() => import('./screens/PublicHelpScreen'), 'PublicHelpScreen'),
  },
};
