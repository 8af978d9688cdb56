/*
 * Fetches the card from one of three sources and stores it in the form that the screen renders.
 * The request's flag and the configuration choose the source, the source decides the stored user
 * name and the call, and `readCard` maps the fields. Every way out puts a success or a failure,
 * which is what ends the loading state.
 */
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { failureStatus, isRecord } from '../../core/api/failure';
import { t } from '../../core/i18n/Translator';
import { infoLog, serviceErrorLog } from '../../core/logs';
import type { StoreState } from '../../core/store/StoreState';
import { DevicePreferences } from '../../platform/preferences';
import { type CardSource, readCard } from './readCard';
import type { CardItem, VCardApi } from './VCardApi';
import { VCardActions } from './vCardSlice';

type Api = typeof VCardApi;

const NO_CARD = 404;
const NOT_VALID = 401;

/** An empty answer says that there is no card. One of a wrong shape, like a gateway's page, doesn't tell. */
function checkAnswer(answer: unknown, isExpected: (answer: unknown) => boolean): void {
  // Empty answers and the text "null" pass, and lead to the "not found" message later. A page such
  // as "<html>…" is neither, so it throws.
  if (answer && answer !== 'null' && !isExpected(answer))
    throw new Error('Wrong data received after virtual card api call');
}

function* fetchItem(api: Api, source: CardSource): SagaGenerator<CardItem | null | undefined> {
  // The own card is asked for by the card's user, the other two sources by the preferred user
  // name.
  const user = yield* call(DevicePreferences.getItem, source === 'own' ? 'user_card' : 'preferred_username');
  if (source === 'contentService') {
    const { data } = yield* call(api.getCardCMS, user);
    checkAnswer(data, Array.isArray);
    return data?.[0];
  }
  // Both sources share this call and differ in the part of the answer that they read.
  const { data } = yield* call(api.getCard, user);
  checkAnswer(data, isRecord);
  return source === 'own' ? data?.card?.content : data?.uids?.[0]?.content;
}

function explain(error: unknown): string | null {
  // Only 401 and 404 have a text; a 500 or a network error gives null.
  const status = failureStatus(error);
  if (status === NOT_VALID) return t('virtual_card_userNotAllowed');
  return status === NO_CARD ? t('virtual_card_UserNotFound') : null;
}

export function* getVCard(api: Api, { useCardCMS }: ReturnType<typeof VCardActions.vCardRequest>) {
  try {
    const settings = yield* select(({ config }: StoreState) => config.appConfig?.virtualCard);
    const ownSource = settings?.useAlternativeVirtualCard ? 'alternative' : 'own';
    const source = useCardCMS ? 'contentService' : ownSource;
    const item = yield* fetchItem(api, source);
    checkAnswer(item, isRecord);
    // A filled item of a wrong shape has thrown above, so what gets here is an empty one.
    if (!isRecord(item)) {
      yield* put(VCardActions.vCardFailure(t('virtual_card_UserNotFound')));
      return;
    }
    if (useCardCMS) infoLog('Tarjeta virtual OK');
    yield* put(VCardActions.vCardSuccess(readCard(source, item)));
  } catch (error) {
    serviceErrorLog(error);
    yield* put(VCardActions.vCardFailure(explain(error)));
  }
}
