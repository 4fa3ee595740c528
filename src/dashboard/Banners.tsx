import { getExibeBanners } from '../core/config';
import { useSelector } from '../core/store';
import { BannerCms, BannerError, Skeleton } from './BannerCms';
import { useBanners } from './useBanners';

/** They come and go by themselves, without the cards below being drawn again. */
export function Banners() {
  const { banners, loading, failed, fetchBanners } = useBanners();
  if (!useSelector(getExibeBanners)) return null;
  if (loading) return <Skeleton />;
  return failed ? <BannerError onPress={fetchBanners} /> : <BannerCms banners={banners} />;
}
