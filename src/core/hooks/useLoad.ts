import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { isUnanswered, isUnavailable } from '../http';
import type { ResponseApi, Talvez } from '../types';
import { watchReturns } from './returns';
import { useRenewal, useWhenStale } from './stale';

/** What a load has brought: the data, or why there are none. */
export type Loaded<Data> =
  { data: Talvez<Data>; error: null; reason?: string } | { data?: undefined; error: ResponseApi };

/** Data that one screen hands to the next, and whether they were stale. */
export interface Given<Data> {
  data: Data;
  isStale?: boolean;
}

export interface LoadInputs<Data> {
  /**
   * Given what it renews, also at a pull or a retry. Has to judge the answer by `judgeLoad`: under maintenance it may look
   * like an empty list, and must not take away what is shown.
   */
  load: (shown?: Data) => Promise<Loaded<Data>>;
  /** Loads once this is true. If it is left out, only what has become stale loads by itself. */
  configurado?: boolean;
  /** What the screen before has loaded already. It loads again only once it is stale. */
  given?: Given<Data>;
  /** What the data is about: a record's id, a month. If it changes, the data is dropped and loaded again. */
  subject?: Talvez<string | number>;
  /** What else decides the answer: a period, the operator's routes. If it changes, the data stay while they load again. */
  dependsOn?: string;
  /** Whose data these are. They load again when something that was sent has changed them. */
  idFuncionalidade?: Talvez<string>;
  /**
   * Loads quietly each time the member returns to the screen; with "application" also each time they return to that. In
   * any case it does so after a longer absence.
   */
  renewsOnReturnTo?: 'screen' | 'application';
  /** For an open document: it stays as it was opened, and never loads again by itself. */
  staysAsOpened?: boolean;
  /** Keeps showing an earlier error during the next load. */
  keepError?: boolean;
}

interface LoadState<Data> {
  data: Talvez<Data>;
  loading: boolean;
  error: ResponseApi | null;
  /** Why there may be no data, in the server's words. */
  reason?: string;
}

export interface Loading<Data> extends LoadState<Data> {
  /** Whether the data may have changed since. */
  isStale: boolean;
  /** Whether to say that the data are being renewed, which is a moment later. For the `ScreenFrame`, or a `Renewing`. */
  isRenewing: boolean;
  fetchData: () => Promise<void>;
  refresh: () => Promise<void>;
  /** Says that the data may have changed: they load again quietly, until a server has answered. */
  renew: () => void;
}

/** Loads are counted. `staleSince` is the newest one at the time when the data became stale: only a later one renews them. */
interface OwnState<Data> extends LoadState<Data> {
  staleSince: number | null;
}

const unanswered = { data: null, loading: true, error: null, staleSince: null };

const begin = <Data>(given?: Given<Data>): OwnState<Data> =>
  given ? { data: given.data, loading: false, error: null, staleSince: given.isStale ? 1 : null } : unanswered;

/**
 * Loads data for a screen, with the inputs of its latest drawing. Only the answer to the newest load is used. What is
 * shown stays until a server has something to say about it.
 */
export function useLoad<Data>(inputs: LoadInputs<Data>): Loading<Data> {
  const { configurado, given, subject, dependsOn, renewsOnReturnTo } = inputs;
  const screen = use(NavigationContext);
  const [{ staleSince, ...shown }, setState] = useState(() => begin(given));
  const [shownSubject, setShownSubject] = useState(subject);
  const latest = useRef({ ...inputs, shown: shown.data });
  const newest = useRef(given ? 1 : 0);
  const ended = useRef(0);

  if (!Object.is(subject, shownSubject)) {
    setShownSubject(subject);
    setState(begin(given));
  }

  useLayoutEffect(() => {
    // Drops what is under way for the last subject.
    if (!Object.is(latest.current.subject, subject)) ended.current = ++newest.current;
    latest.current = { ...inputs, shown: shown.data };
  });

  const run = useCallback(async (isRenewal: boolean, shown = latest.current.shown) => {
    const turn = ++newest.current;
    const outcome = await latest.current.load(shown ?? undefined);
    if (turn !== newest.current) return;
    ended.current = turn;
    const saysNothing = (isRenewal ? isUnavailable : isUnanswered)(outcome.error);
    setState((now) => {
      const isStillStale = now.staleSince !== null && now.staleSince >= turn;
      if (saysNothing && !now.loading) return { ...now, staleSince: now.staleSince ?? turn };
      return { ...now, ...outcome, loading: false, staleSince: isStillStale ? now.staleSince : null };
    });
  }, []);

  /** Loads while the present data stay on the screen, as for a pull. They also stay if no answer comes. */
  const refresh = useCallback(() => run(false), [run]);

  const showLoading = useCallback(() => {
    const { keepError } = latest.current;
    setState((now) => ({ ...now, error: keepError ? now.error : null, loading: true }));
  }, []);

  /** Loads and shows the loading state. */
  const fetchData = useCallback(() => {
    showLoading();
    return run(false);
  }, [showLoading, run]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: these load again when they change.
  useEffect(() => {
    if (!configurado || latest.current.given) return;
    showLoading();
    // Earlier data may be those of another period.
    void run(false, null);
  }, [configurado, subject, dependsOn, showLoading, run]);

  const markStale = useCallback(() => {
    // Read now: a load that begins in the same moment is later than the change.
    const staleSince = newest.current;
    if (staleSince > 0) setState((now) => ({ ...now, staleSince }));
  }, []);
  useWhenStale(inputs.idFuncionalidade, () => {
    if (!inputs.staysAsOpened) markStale();
  });

  useEffect(() => {
    if (renewsOnReturnTo === 'application') return watchReturns(markStale);
  }, [renewsOnReturnTo, markStale]);
  useEffect(() => {
    if (!renewsOnReturnTo || !screen) return;
    let newestWhenLeft: number | undefined;
    const stops = [
      screen.addListener('blur', () => {
        newestWhenLeft = newest.current;
      }),
      // A load that has begun meanwhile is enough, as for a period that was picked on another screen.
      screen.addListener('focus', () => newestWhenLeft === newest.current && markStale()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [renewsOnReturnTo, screen, markStale]);

  const isRenewing = useRenewal(staleSince, async () => {
    const { configurado = true } = latest.current;
    const isUnderWay = newest.current > Math.max(staleSince ?? 0, ended.current);
    if (configurado && !isUnderWay) await run(true);
  });

  return { ...shown, isStale: staleSince !== null, isRenewing, fetchData, refresh, renew: markStale };
}
