import { Text } from 'react-native';
import type { InitialParams } from '../core/startup/initialParams';
import { useAppSelector } from '../core/store/hooks';

interface NavigatorProps {
  loginCompleted: boolean;
  initialParams: InitialParams;
  initialArea?: string;
}

export function NavigatorComponent({ loginCompleted }: NavigatorProps) {
  const name = useAppSelector((state) => state.user.name);
  return <Text>{loginCompleted ? name : 'Login'}</Text>;
}
