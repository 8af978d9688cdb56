import { useRoute } from '@react-navigation/native';
import type { RouteName, RouteParameters } from '../../core/routes';

/** What the screen was opened with: `const { id } = useParameters<'NEWS_DTL'>()`. */
export const useParameters = <Name extends RouteName>() =>
  useRoute<{ key: string; name: Name; params: RouteParameters[Name] }>().params;
