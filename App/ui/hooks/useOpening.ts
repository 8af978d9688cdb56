import { useRoute } from '@react-navigation/native';

/** The number of this opening of the screen. A step back brings the same one, also when the screen is mounted anew. */
export const useOpening = () =>
  useRoute<{ key: string; name: string; params?: { opening?: number } }>().params?.opening;
