import type { changeUser, LoginPronto } from '../../core/member/slice';
import type { RootState } from '../../core/store';

/** Whether a link is logging a member in. */
interface MagicLinkState {
  isLoading: boolean;
}

export const setNewUser = (payload: LoginPronto) => ({ type: 'magicLink/setNewUser', payload }) as const;
export const setNewUserSuccess = () => ({ type: 'magicLink/setNewUserSuccess' }) as const;
export const changeUserSuccess = () => ({ type: 'magicLink/changeUserSuccess' }) as const;

type MagicLinkAction = ReturnType<
  typeof setNewUser | typeof changeUser | typeof setNewUserSuccess | typeof changeUserSuccess
>;

export function magicLinkReducer(
  state: MagicLinkState = { isLoading: false },
  action: MagicLinkAction,
): MagicLinkState {
  switch (action.type) {
    case 'magicLink/setNewUser':
    case 'magicLink/changeUser':
      return { isLoading: true };
    case 'magicLink/setNewUserSuccess':
    case 'magicLink/changeUserSuccess':
      return { isLoading: false };
    default:
      return state;
  }
}

export const getLoadingMagicLink = (state: RootState) => state.magicLink.isLoading;
