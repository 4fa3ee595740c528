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

/** Nothing moves, but every animation that has an end jumps to it. */
export const fake: Fake = ({ os, clock }) => ({
  turbo: {
    [os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: {
      ...graph,
      ...sendsEvents,
      // Left out, so that Android's script makes each call separately, as on iOS.
      queueAndExecuteBatchedOperations: undefined,
      startAnimatingNode: (
        _id: number,
        _node: number,
        config: { iterations?: number; toValue?: number },
        end: (result: object) => void,
      ) => {
        if (config.iterations !== -1) clock.after(ANIMATION_MS, () => end({ finished: true, value: config.toValue }));
      },
    },
  },
});
