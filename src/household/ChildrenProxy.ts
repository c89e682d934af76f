import { Action, type Child, type Nursery, type Sex } from '../../content/proto/messages.ts';
import { Newcomers } from '../app/Newcomers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { ChildrenUIMediator } from './children/ChildrenUIMediator.ts';
import { ChildrenCommand } from './ChildrenCommand.ts';

const namesAtOnce = 50;

const isGrowing = ({ level, maxLevel }: Child): boolean => (level ?? 0) < (maxLevel ?? 0);
const vigourOf = ({ vigor }: Child): number => vigor?.remain ?? 0;

/** Holds the children in the nursery, from their birth to their examination. */
export class ChildrenProxy extends RecordProxy<Nursery> {
  /** The random names that the server sent last, for a boy or for a girl. */
  randChildNames: readonly string[] = [];

  readonly #newborn = new Newcomers();
  #hasNewborn = false;

  /** A child who was examined while the connection was lost has left the record. It is put back until the player has seen the result. */
  override initData(nursery: Nursery): void {
    const isHere = ({ id }: Child): boolean => nursery.children.some((child) => child.id === id);
    const gone = (this.data?.children ?? []).filter((child) => !isHere(child));
    const grown = retrieveProxy(HomeProxy).data?.matchmaker?.single ?? [];
    nursery.children.unshift(...grown.filter(({ id }) => gone.some((child) => child.id === id)));
    super.initData(nursery);
  }

  override updateData(pushed: Nursery): void {
    if (this.data) super.updateData(pushed);
    else this.initData(pushed);
  }

  protected override checkData(): void {
    if (this.#newborn.among(this.data?.children ?? []).length) this.#hasNewborn = true;
    sendNotification(ChildrenUIMediator.NURSERY_UPDATE);
  }

  /** Announces the newest child if the player hasn't heard of it yet and it is still in the nursery. Returns whether it did. */
  showChildrenBorn(): boolean {
    const isNews = this.#hasNewborn && !!this.data?.children.some(({ status }) => !status);
    this.#hasNewborn = false;
    if (isNews) sendNotification(SceneCommand.SHOW_CHILDREN_BORN);
    return isNews;
  }

  /** The id of a child who has passed the examination and whose result the player hasn't seen yet. */
  get takeExamChildID(): number | undefined {
    return this.data?.children.find(({ status }) => status)?.id ?? undefined;
  }
  /** Removes the examined child from the nursery. The server doesn't send the child any more, but a merge would keep it. */
  deleteChild(): void {
    if (!this.data) return;
    const examined = this.takeExamChildID;
    this.data.children = this.data.children.filter(({ id }) => id !== examined);
    this.checkData();
  }

  // What the player asks for

  getRandChildNames(sex: Sex): void {
    request({ id: Action.GET_RAND_CHILD_NAMES, sex, count: namesAtOnce });
  }
  setChildName(naming: { readonly childID: number; readonly name: string }): void {
    request({ id: Action.SET_CHILD_NAME, ...naming });
  }
  extendNurserySeat(): void {
    request({ id: Action.EXTEND_NURSERY_SEAT });
  }
  nurseryOneKeyRecover(): void {
    request({ id: Action.NURSERY_ONE_KEY_RECOVER });
  }
  nurseryOneKeyTrain(): void {
    request({ id: Action.NURSERY_ONE_KEY_TRAIN });
  }
  childTakeExam(childID: number): void {
    request({ id: Action.CHILD_TAKE_EXAM, childID });
  }

  // What others ask

  getChildByID(id: number | undefined): Child | null {
    return this.data?.children.find((child) => child.id === id) ?? null;
  }
  /** How many children need a pill. */
  get checkOneKeyRecover(): number {
    return (this.data?.children ?? []).filter((child) => vigourOf(child) < 1 && isGrowing(child)).length;
  }
  /** How many children can be trained. */
  get checkOneKeyTrain(): number {
    return (this.data?.children ?? []).filter((child) => vigourOf(child) > 0 && isGrowing(child) && child.name).length;
  }
}

export function registerChildrenCommand(): void {
  const on = routesTo(ChildrenProxy);
  on(ChildrenCommand.DATA_INIT, (proxy, nursery) => proxy.initData(nursery));
  on(HomeCommand.HOME_NURSERY_UPDATE, (proxy, nursery) => proxy.updateData(nursery));
  on(ChildrenCommand.SHOW_CHILDREN_BORN, (proxy) => void proxy.showChildrenBorn());
  on(ChildrenCommand.CHILDREN_GET_RAND_CHILD_NAME_REQ, (proxy, { sex }) => proxy.getRandChildNames(sex));
  on(ChildrenCommand.CHILDREN_GET_RAND_CHILD_NAME_RESP, (proxy, { names }) => void (proxy.randChildNames = names));
  on(ChildrenCommand.CHILDREN_SET_CHILD_NAME_REQ, (proxy, naming) => proxy.setChildName(naming));
  on(ChildrenCommand.CHILDREN_EXTEND_NURSERY_SEAT_REQ, (proxy) => proxy.extendNurserySeat());
  on(ChildrenCommand.CHILD_TAKE_EXAM_REQ, (proxy, { childID }) => proxy.childTakeExam(childID));
  on(ChildrenCommand.NURSERY_ONE_KEY_RECOVER_REQ, (proxy) => proxy.nurseryOneKeyRecover());
  on(ChildrenCommand.NURSERY_ONE_KEY_TRAIN_REQ, (proxy) => proxy.nurseryOneKeyTrain());
}
