declare const BODY: unique symbol;

/** The name of a notification, together with the type of its body. */
export interface Notice<Body = void> {
  readonly name: string;
  readonly [BODY]: (body: Body) => Body;
}

export const notice = <Body = void>(name: string): Notice<Body> => ({ name }) as Notice<Body>;

/** What a sender adds to a notice: nothing, or its body. */
export type BodyArgs<Body> = [Body] extends [void] ? [] : undefined extends Body ? [body?: Body] : [body: Body];
