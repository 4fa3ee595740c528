/** The tabs are named by the operator's configuration. */
type TabParams = { screen: string } | undefined;

export type TabBarRoutes = {
  TabInicial: TabParams;
  TabInicialVisitante: TabParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends TabBarRoutes {}
  }
}
