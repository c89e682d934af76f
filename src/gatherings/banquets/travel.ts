import { SceneCommand } from '../../app/SceneCommand.ts';
import { sendNotification } from '../../mvc/index.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';

/** Takes the player to somebody else's banquet. */
export function travelTo(banquetID: number | null, host: string | null | undefined): void {
  sendNotification(SceneCommand.SHOW_RESTAURANT_CROSS_PAGE, host ?? '');
  sendNotification(RestaurantCommand.GET_BANQUET_INFO_REQ, { banquetID });
}
