import { useSlice } from '../../core/store/hooks';

/** How the card vendor's native parts know the person. */
export function useNativeUserId(): string {
  const { idgriu, username, iddk } = useSlice('user', 'idgriu', 'username', 'iddk');
  return [idgriu, username, iddk].map((id) => id || '_').join('##');
}
