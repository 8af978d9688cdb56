import { openLink } from '../platform/links';

/** Opens a link outside the app; a link without a scheme is a web address. */
export const openUrl = (link: string): Promise<void> => openLink(link);
