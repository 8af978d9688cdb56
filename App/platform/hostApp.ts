import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface HostModule extends TurboModule {
  goBack(): void;
}

/** Hands control back to the host app, which provides the native module of this name. */
export const GoBackSdk = {
  goBack: (): void => TurboModuleRegistry.getEnforcing<HostModule>('GoBackSdk').goBack(),
};

/** The host app's parameters reach the root component as they are. */
export const launchParams = <Params extends object>(platformParams: Params): Params => platformParams;
