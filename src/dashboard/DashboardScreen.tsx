import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useCallback, useRef } from 'react';
import { ScrollView } from 'react-native';
import { getExibeBanners, getTabServicos, updateConfig } from '../core/config';
import { useDispatch, useSelector } from '../core/store';
import { DinamicHeader } from '../ui/header';
import { Screen } from '../ui/layout';
import { BannerCms, BannerError, Skeleton } from './BannerCms';
import { ListaFuncionalidades } from './ListaFuncionalidades';
import { TermsOfUse } from './TermsOfUse';
import { useBanners } from './useBanners';

function BannerArea({ banners, loading, failed, fetchBanners }: ReturnType<typeof useBanners>) {
  if (loading) return <Skeleton />;
  return failed ? <BannerError onPress={fetchBanners} /> : <BannerCms banners={banners} />;
}

/** The services tab: the operator's banners and everything that it offers. */
export function DashboardScreen() {
  const dispatch = useDispatch();
  const banners = useBanners();
  const { fetchBanners } = banners;
  const title = useSelector(getTabServicos)?.nome;
  const showBanners = useSelector(getExibeBanners);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useScrollToTop(scroll);

  useFocusEffect(
    useCallback(() => {
      void fetchBanners();
      dispatch(updateConfig());
    }, [dispatch, fetchBanners]),
  );

  return (
    <Screen>
      <DinamicHeader title={title} back={false} />
      <ScrollView ref={scroll}>
        {showBanners && <BannerArea {...banners} />}
        <ListaFuncionalidades />
      </ScrollView>
      <TermsOfUse />
    </Screen>
  );
}
