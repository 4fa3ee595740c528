import { getExibeBanners } from '../core/config';
import { useSelector } from '../core/store';
import { BannerCms, BannerError, Skeleton } from './BannerCms';
import { useBanners } from './useBanners';

/** A component of its own, so that a change here doesn't draw the cards below again. */
export function Banners() {
  const { banners, loading, failed, fetchBanners } = useBanners();
  if (!useSelector(getExibeBanners)) return null;
  if (loading) return <Skeleton />;
  return failed ? <BannerError onPress={fetchBanners} /> : <BannerCms banners={banners} />;
}
