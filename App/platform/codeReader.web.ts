import { prepareZXingModule } from 'barcode-detector/ponyfill';
import readerAddress from 'zxing-wasm/reader/zxing_reader.wasm';

/** Browsers that can't read codes get a reader that comes with the app: the package would fetch it from elsewhere. */
export function prepareCodeReader(): void {
  prepareZXingModule({ overrides: { locateFile: () => readerAddress } });
}
