/*
 * Lists the four fields of a degree's blockchain record that can be shown, in display order, each
 * with a label, an icon and a getter that reads its value. Labels are translated while the array
 * is built, so another language or theme needs a new call.
 */
import { t } from '../../../core/i18n/Translator';
import type { IconComponent } from '../../../core/theme/icon';
import type { Theme } from '../../../core/theme/Theme';
import type { BlockchainInfo } from '../DegreesApi';

interface BlockchainParam {
  tid: string;
  label: string;
  icon: IconComponent;
  /**
   * May give null or undefined when the record lacks the field, so a caller has to handle a row
   * without a value.
   */
  getValue: (info: BlockchainInfo) => string | null | undefined;
}

export const getBlockchainParamsMapping = ({ images }: Theme): BlockchainParam[] => [
  {
    tid: '1',
    label: t('degrees_id_transaction'),
    icon: images.arrowSwitchH,
    getValue: ({ id_transaccion }) => id_transaccion,
  },
  {
    tid: '2',
    label: t('degrees_document_hash'),
    icon: images.hash,
    getValue: ({ hash_documento }) => hash_documento,
  },
  { tid: '3', label: t('degrees_id_block'), icon: images.cube, getValue: ({ bloque }) => bloque },
  {
    tid: '4',
    label: t('degrees_issuing_entity'),
    icon: images.buildingInstitution,
    getValue: ({ entidad_emisora }) => entidad_emisora,
  },
];
