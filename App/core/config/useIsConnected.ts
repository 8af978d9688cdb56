import { useAppSelector } from '../store/hooks';

/** While the phone can't tell, a request finds out. */
export const useIsConnected = () => useAppSelector((state) => state.config.internetConnection !== false);
