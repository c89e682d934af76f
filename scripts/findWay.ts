export interface Spot {
  readonly x: number;
  readonly y: number;
}

/** The spot that a player taps next to get on with the game, or `undefined` when he is at home and free. It runs in the page. */
export const findWay = (): Spot | undefined => {
  const shown = (el: Element): boolean => el.checkVisibility({ opacityProperty: true });
  const middle = (el: Element): Spot => {
    const { x, y, width, height } = el.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  };
  const isFree = (el: Element): boolean => shown(el) && el.contains(document.elementFromPoint(middle(el).x, middle(el).y));
  const finger = document.querySelector('[data-name=finger]');
  if (finger && shown(finger)) return middle(finger);
  const buttons = Array.from(document.querySelectorAll('button')).filter(isFree);
  const named = (...names: string[]) => buttons.findLast((el) => names.includes(el.ariaLabel || el.textContent));
  const way = named('进入丹墀', '创建角色', '跳过', '确定', '重试', '取消', '否', '关闭', '退出', '回府');
  if (way) return middle(way);
  return named('出府') ? undefined : { x: innerWidth / 2, y: innerHeight * 0.4 };
};
