import { sameValue } from '../../../core/sameValue';

type RecordId = string | number;

/** What a slice knows of the one record that a detail screen shows. */
export interface DetailState<Detail> {
  detail: Detail | null;
  /** Of the record that was asked for last. */
  detailId: RecordId | null;
  loadingDetail: boolean;
  isDetailServiceError: boolean;
}

/** What a detail screen takes from its slice. */
export const DETAIL_FIELDS = ['detail', 'detailId', 'loadingDetail', 'isDetailServiceError'] as const;

type Creators<Detail, Name extends string> = Record<`${Name}DetailRequest`, (id: RecordId) => { id: RecordId }> &
  Record<`${Name}DetailSuccess`, (detail: Detail) => { detail: Detail }> &
  Record<`${Name}DetailFailure`, (error: string) => { error: string }>;

type Handlers<Detail, Name extends string> = Record<
  `${Name}DetailRequest`,
  (state: DetailState<Detail>, action: { id: RecordId }) => Partial<DetailState<Detail>>
> &
  Record<`${Name}DetailSuccess`, (state: unknown, action: { detail: Detail }) => Partial<DetailState<Detail>>> &
  Record<`${Name}DetailFailure`, () => Partial<DetailState<Detail>>>;

/** What `defineSlice` takes for that record, by the name that the actions of its slice begin with. */
export const storedDetail =
  <Detail>() =>
  <Name extends string>(name: Name) => {
    const INITIAL_STATE: DetailState<Detail> = {
      detail: null,
      detailId: null,
      loadingDetail: false,
      isDetailServiceError: false,
    };
    return {
      INITIAL_STATE,
      creators: {
        [`${name}DetailRequest`]: (id: RecordId) => ({ id }),
        [`${name}DetailSuccess`]: (detail: Detail) => ({ detail }),
        [`${name}DetailFailure`]: (error: string) => ({ error }),
      } as Creators<Detail, Name>,
      handlers: {
        [`${name}DetailRequest`]: ({ detail, detailId }: DetailState<Detail>, { id }: { id: RecordId }) => ({
          // What is known of it stays while it is renewed.
          detail: sameValue(detailId, id) ? detail : null,
          detailId: id,
          loadingDetail: true,
          isDetailServiceError: false,
        }),
        [`${name}DetailSuccess`]: (_state: unknown, { detail }: { detail: Detail }) => ({
          detail,
          loadingDetail: false,
        }),
        [`${name}DetailFailure`]: () => ({ loadingDetail: false, isDetailServiceError: true }),
      } as Handlers<Detail, Name>,
    };
  };
