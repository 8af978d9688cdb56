import type { Address, ReservationDetail } from './BookingApi';

const ACTIVE = ['RG', 'A'];

/** Neither cancelled nor turned down. */
export const isActive = ({ cod_estado }: Pick<ReservationDetail, 'cod_estado'>): boolean =>
  ACTIVE.includes(cod_estado ?? '');

/** As far as it is known. */
export const addressOf = (address: Address): string =>
  [
    address.nombre_edificio,
    address.direccion_edificio,
    address.codigo_postal,
    address.nombre_municipio,
    address.nombre_provincia,
  ]
    .filter(Boolean)
    .join(', ');
