import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useCallback, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getExibeBanners, getTabServicos, updateConfig } from '../core/config';
import { useDispatch, useSelector } from '../core/store';
import { DinamicHeader } from '../ui/header';
import { getColors, useStyles } from '../ui/theme';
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
  const styles = useStyles(getStyles);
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
    <SafeAreaView style={styles.screen} edges={['top']}>
      <DinamicHeader title={title} back={false} />
      <ScrollView ref={scroll}>
        {showBanners && <BannerArea {...banners} />}
        <ListaFuncionalidades />
      </ScrollView>
      <TermsOfUse />
    </SafeAreaView>
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco } });
