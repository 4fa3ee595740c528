export type LandscapeRoutes = {
  VideoFullscreen: { url: string };
  BarCode: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends LandscapeRoutes {}
  }
}
