import { type Device, type Fake, kept } from '../device.ts';

type Side = 'front' | 'back';

/** While a camera opens, the video SDK ignores a request for the next one. */
const OPENING_MS = 400;

/**
 * `films` gives the side whose picture the member sends in a video call, or undefined while nothing films. A publisher
 * films until it is unpublished, also without its view.
 */
export const ownCamera = kept(() => ({
  films: (): Side | undefined => undefined,
  unpublish: (_publisherId: string) => {},
}));

type Wishes = Record<'publishVideo' | 'cameraPosition', unknown>;

interface Camera {
  follow(wishes: Wishes, before?: Wishes): void;
  leave(): void;
  films(): Side | undefined;
}

/**
 * On Android the video SDK can only go on to the phone's next camera. The library does so until the wanted side films,
 * beginning before the camera is on, and waits while it is off or opens.
 */
function android({ clock }: Device): Camera {
  const sides: Side[] = ['back', 'front', 'back'];
  let index = 1;
  let wanted: unknown;
  let isOn = false;
  let openAt = 0;

  const turn = () => {
    if (!isOn || sides[index] === wanted) return;
    if (clock.now >= openAt) {
      index = (index + 1) % sides.length;
      openAt = clock.now + OPENING_MS;
    }
    clock.after(500, turn);
  };
  const turnOn = (on: boolean) => {
    const isStarting = on && !isOn;
    isOn = on;
    turn();
    if (isStarting) openAt = clock.now + OPENING_MS;
  };

  return {
    follow: ({ publishVideo, cameraPosition }, before) => {
      wanted = cameraPosition;
      if (before?.cameraPosition !== cameraPosition) turn();
      if (before?.publishVideo !== publishVideo) turnOn(Boolean(publishVideo));
    },
    leave: () => turnOn(false),
    films: () => (isOn ? sides[index] : undefined),
  };
}

/** iOS stops the camera of an application that leaves. It films again only once the other side has been asked for. */
function ios(): Camera {
  let wishes: Wishes | undefined;
  let isStopped = false;
  return {
    follow: (next, before) => {
      if (before?.cameraPosition !== next.cameraPosition) isStopped = false;
      wishes = next;
    },
    leave: () => {
      isStopped = true;
    },
    films: () => (wishes?.publishVideo && !isStopped ? (wishes.cameraPosition as Side) : undefined),
  };
}

/** Each publisher has a camera of its own. It gets what the view of the video library is told. */
export const fake: Fake = (device, { screen }) => {
  const cameras = new Map<unknown, { camera: Camera; wishes?: Wishes }>();
  let wasAway = false;
  screen.watch(() => {
    for (const { props } of screen.findAll('OTRNPublisher')) {
      const publisher = cameras.get(props.publisherId) ?? { camera: device.os === 'ios' ? ios() : android(device) };
      const wishes = props as Wishes;
      if (publisher.wishes !== wishes) publisher.camera.follow(wishes, publisher.wishes);
      cameras.set(props.publisherId, { ...publisher, wishes });
    }
    if (screen.isAway && !wasAway) for (const { camera } of cameras.values()) camera.leave();
    wasAway = screen.isAway;
  });
  ownCamera(device).films = () => [...cameras.values()].map(({ camera }) => camera.films()).find(Boolean);
  ownCamera(device).unpublish = (publisherId) => void cameras.delete(publisherId);
  return {};
};
