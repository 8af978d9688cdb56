/** The code of the workplace whose QR code reads like this; a text without the marker is the code itself. */
export const getDataQr = (text: string): string => text.split('P2_CODIGO:').pop()?.trim() ?? '';
