import type { IconName } from '../../Assets/images';

const NETWORKS = ['facebook', 'linkedin', 'twitter', 'youtube', 'instagram', 'tiktok', 'vimeo', 'flickr'] as const;

/** The picture of a social network, by its name as the content service writes it, with or without capitals. */
export const networkIcon = (name?: string): IconName | undefined =>
  NETWORKS.find((network) => network === name?.toLowerCase());
