import { call, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import { serviceErrorLog } from '../../../core/logs';
import type { RestaurantMenu } from '../../../core/routes';
import type { StoreState } from '../../../core/store/StoreState';
import { findLater } from '../additions/findLater';
import { readList } from '../answerWith';

type Id = string | number;

const isOffline = ({ config }: StoreState) => config.internetConnection === false;

/** Finds the menus of one restaurant. Those of another day stand in for them only without a connection. */
export const findMenus = (
  getRestaurantMenu: (nid: Id, page: number) => Promise<ApiResponse<RestaurantMenu[]>>,
  nid: Id,
): SagaGenerator<void> =>
  findLater('menus', [nid], function* () {
    try {
      const { data } = yield* call(getRestaurantMenu, nid, 0);
      const menus = readList(data, 'Wrong data received after menu api call');
      return () => (menus.length > 0 ? menus : null);
    } catch (error) {
      if (yield* select(isOffline)) throw error;
      serviceErrorLog(error);
      return () => null;
    }
  });

/** How many menus can be opened: 2 stands for several. */
export function countMenus([menu, ...more]: readonly RestaurantMenu[]): 0 | 1 | 2 {
  if (more.length > 0) return 2;
  return menu?.file_pdf || menu?.link_menu ? 1 : 0;
}
