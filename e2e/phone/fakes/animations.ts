import { type Fake, sendsEvents, silent } from '../device.ts';

const ANIMATION_MS = 100;

const graph = silent(
  'startOperationBatch',
  'finishOperationBatch',
  'createAnimatedNode',
  'updateAnimatedNodeConfig',
  'dropAnimatedNode',
  'connectAnimatedNodes',
  'disconnectAnimatedNodes',
  'connectAnimatedNodeToView',
  'connectAnimatedNodeToShadowNodeFamily',
  'disconnectAnimatedNodeFromView',
  'restoreDefaultValues',
  'getValue',
  'setAnimatedNodeValue',
  'setAnimatedNodeOffset',
  'flattenAnimatedNodeOffset',
  'extractAnimatedNodeOffset',
  'startListeningToAnimatedNodeValue',
  'stopListeningToAnimatedNodeValue',
  'addAnimatedEventToView',
  'removeAnimatedEventFromView',
  'stopAnimation',
);

/** Nothing moves, but each animation that has an end reaches it. */
export const fake: Fake = ({ os, clock }) => ({
  turbo: {
    [os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: {
      ...graph,
      ...sendsEvents,
      // Without it Android's script makes each call by itself, as on iOS.
      queueAndExecuteBatchedOperations: undefined,
      startAnimatingNode: (
        _id: number,
        _node: number,
        config: { iterations?: number },
        end: (result: object) => void,
      ) => {
        if (config.iterations !== -1) clock.after(ANIMATION_MS, () => end({ finished: true }));
      },
    },
  },
});
