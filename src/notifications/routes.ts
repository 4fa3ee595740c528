export type NotificationRoutes = {
  AtivarNotificacao: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends NotificationRoutes {}
  }
}
