/**
 * For texts whose lines are low: Burmese and Thai marks reach out of them, and a phone cuts off what leaves a text's
 * frame. This makes the frame higher and moves nothing.
 */
const ROOM = 4;

export const markRoom = { paddingVertical: ROOM, marginVertical: -ROOM } as const;

/** The same for a text with a distance to the next one. */
export const markRoomAbove = (distance: number) =>
  ({ ...markRoom, marginBottom: distance - ROOM }) as const;
