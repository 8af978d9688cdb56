import { call, type SagaGenerator } from 'typed-redux-saga';
import type { ApiResponse } from '../../../core/api/API';
import type { RestaurantMenu } from '../../../core/routes';
import { findLater } from '../additions/findLater';
import { readList } from '../answerWith';

type Id = string | number;

/** Finds the menus of one restaurant. */
export const findMenus = (
  getRestaurantMenu: (nid: Id, page: number) => Promise<ApiResponse<RestaurantMenu[]>>,
  nid: Id,
): SagaGenerator<void> =>
  findLater('menus', [nid], function* () {
    const { data } = yield* call(getRestaurantMenu, nid, 0);
    const menus = readList(data, 'Wrong data received after menu api call');
    return () => (menus.length > 0 ? menus : null);
  });

/** How many menus can be opened: 2 stands for several. */
export function countMenus([menu, ...more]: readonly RestaurantMenu[]): 0 | 1 | 2 {
  if (more.length > 0) return 2;
  return menu?.file_pdf || menu?.link_menu ? 1 : 0;
}
