import { type TokenOptions, useTokenCycle } from '../token/useTokenCycle';

/** The standard card's token, which gives way to a waiting text at every run. */
export const useTokenCartao = (options: Pick<TokenOptions, 'seed' | 'generateTokenOnForeground' | 'chaveUnica'>) =>
  useTokenCycle({ ...options, loadsAtEveryRun: true });
