export interface PanelProps {
  /** One of `EnumMeetingType`: whether the panel stands under a call or in the waiting room. */
  meetingType: number;
  callbackLoading?: (loading: boolean) => void;
  /** Told whether the sheet is expanded. */
  callbackDetalheFullScreen?: (expanded: boolean) => void;
}
