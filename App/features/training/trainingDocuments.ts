/*
 * Turns the report parameters of a course or an edition into an item to download, or into
 * undefined where there are none.
 */
import type { DownloadItem } from '../shared/downloads/DownloadsApi';
import type { TrainingEdition, TrainingItem } from './TrainingApi';

export const programmeOf = ({ programa_parametros: parametros }: TrainingItem): DownloadItem | undefined =>
  parametros ? { nombre: parametros.informe, parametros } : undefined;

export const editionProgrammeOf = ({
  nombre,
  programa_parametros: parametros,
}: TrainingEdition): DownloadItem | undefined =>
  parametros ? { nombre: String(nombre ?? '').replace(' ', ''), parametros } : undefined;

/**
 * The name comes after the spread, so informe wins over a nombre among the parameters.
 */
export const certificateOf = ({ diploma_parametros: certificate }: TrainingItem): DownloadItem | undefined =>
  certificate ? { ...certificate, nombre: certificate.informe } : undefined;
