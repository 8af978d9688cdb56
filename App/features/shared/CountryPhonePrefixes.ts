import { useAppSelector } from '../../core/store/hooks';

export interface PhoneCountry {
  tid: string;
  name: string;
  prefix: string;
}

/** Where the numbers of those who write to the university come from. */
export const CountryPhonePrefixes: readonly PhoneCountry[] = [
  { tid: '001', name: 'España', prefix: '+34' },
  { tid: '002', name: 'Alemania', prefix: '+49' },
  { tid: '003', name: 'Colombia', prefix: '+57' },
  { tid: '004', name: 'Francia', prefix: '+33' },
  { tid: '005', name: 'Reino Unido', prefix: '+44' },
  { tid: '006', name: 'Venezuela', prefix: '+58' },
  { tid: '007', name: 'Portugal', prefix: '+351' },
  { tid: '008', name: 'Ecuador', prefix: '+593' },
  { tid: '009', name: 'Bolivia', prefix: '+591' },
  { tid: '010', name: 'Perú', prefix: '+51' },
  { tid: '011', name: 'Uruguay', prefix: '+598' },
];

/** The country that a form begins with, if the university names one. */
export const usePhoneCountry = (): PhoneCountry | undefined =>
  useAppSelector(({ config }) =>
    CountryPhonePrefixes.find(({ name }) => name === config.appConfig?.publicAccessConf?.phoneCountry),
  );
