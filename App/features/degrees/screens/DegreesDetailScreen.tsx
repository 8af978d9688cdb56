/*
 * Shows the degree handed over in the route parameters and fetches its certificate picture through
 * the store. The request writes titleId and clears the old picture, and the screen accepts a
 * picture only after it has asked and if the id matches. The QR code and blockchain sheets are
 * opened through refs by the buttons of the detail component.
 */
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import { useParameters } from '../../../ui/hooks/useParameters';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import { QrCodeModal } from '../../shared/QrCodeModal';
import { BlockchainModal } from '../components/BlockchainModal';
import { CertificateImage } from '../components/CertificateImage';
import { DegreesDetailComponent } from '../components/DegreesDetailComponent';
import DegreesActions from '../degreesSlice';

/** One degree: its certificate, and how others can check that it is genuine. */
export function DegreesDetailScreen() {
  const dispatch = useAppDispatch();
  const { data } = useParameters<'DEGREES_DTL'>();
  const { titleImage, titleId, loadingDetail, isImageServiceError } = useSlice(
    'degrees',
    'titleImage',
    'titleId',
    'loadingDetail',
    'isImageServiceError',
  );
  const validationUrl = useAppSelector((state) => state.config.appConfig?.dk?.degreeValidationUrl);
  // Stays empty while the configuration has no base address. A degree without a public code gives
  // the bare base, not one that ends in 'undefined'.
  const url = validationUrl && `${validationUrl}${data.cod_expediente_publico ?? ''}`;
  const qrModal = useRef<BottomModalHandle>(null);
  const blockchainModal = useRef<BottomModalHandle>(null);

  // Each opening fetches the picture anew.
  const [isAsked, setIsAsked] = useState(false);
  // isAsked rules out a picture kept from an earlier visit, and the id rules out that of another
  // degree. Without the first, reopening a degree would count the old picture as present and could
  // skip the new request.
  const image = isAsked && titleId === data.id ? titleImage : null;
  const connection = useDetailRequest(String(data.id), {
    isHere: !!image,
    request() {
      // A degree without an id has no picture to ask for, so image stays null. An id of 0 would
      // still be sent.
      if (data.id === undefined) return;
      setIsAsked(true);
      dispatch(DegreesActions.titleImageRequest(data.id));
    },
  });
  // While loading, CertificateImage is drawn with a null image, so it holds its place before the
  // picture is there. The sheets stand outside the ScrollView and so do not scroll with the
  // content.
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BouncesView />
        <ServiceHeader />
        <DegreesDetailComponent
          data={data}
          url={url}
          openQr={() => qrModal.current?.open()}
          openBlockchain={() => blockchainModal.current?.open()}
        >
          <ContentOrMessage {...connection} isLoading={loadingDetail} isServiceError={isImageServiceError}>
            {(image || loadingDetail) && <CertificateImage image={image} />}
          </ContentOrMessage>
        </DegreesDetailComponent>
      </ScrollView>
      <QrCodeModal ref={qrModal} url={url} titleModal={t('degrees_qr_code')} />
      <BlockchainModal
        ref={blockchainModal}
        titleModal={t('degrees_blockchain_information')}
        data={data.info_blockchain}
      />
      {(loadingDetail || connection.isWaiting) && <Loading />}
    </ScreenView>
  );
}
