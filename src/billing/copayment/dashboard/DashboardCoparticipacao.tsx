import { useRef } from 'react';
import type { SectionList } from 'react-native';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { useFuncionalidade } from '../../../core/functionalities/useFuncionalidade';
import { useConfig } from '../../../core/hooks';
import type { Periodo } from '../../../ui/calendar';
import { useFetchAndSharePdf } from '../../../ui/documents/useSharePdf';
import { LoadingOpacity } from '../../../ui/feedback';
import { Frame } from '../../../ui/frame';
import { DinamicHeader } from '../../../ui/header';
import { Screen } from '../../../ui/layout/Screen';
import type { EntradaBeneficiario, SecaoContrato } from '../model/contracts';
import type { ParametrosCoparticipacao } from '../types';
import { ContractList } from './ContractList';
import { DateHeader } from './DateHeader';
import { exibirLoadinOpacity } from './extrato';
import { Skeleton } from './Skeleton';
import { useExtrato } from './useExtrato';

const id = EnumFuncionalidade.Coparticipacao;

/** One month's co-payment: its total, its shares by service type, and each contract's beneficiaries. */
export function DashboardCoparticipacao() {
  const config = useConfig<ParametrosCoparticipacao>(id, { fetchOnOpen: true, clearOnClose: true });
  const title = useFuncionalidade(id).getInfoFuncionalidade()?.nome;
  const { extrato, error, loading, missingRoute, periodo, changePeriodo } = useExtrato(config);
  const pdf = useFetchAndSharePdf({ ...config.route('extratoPdf'), payload: periodo });
  const list = useRef<SectionList<EntradaBeneficiario, SecaoContrato>>(null);

  const canShare = Boolean(config.parametrosFuncionalidade?.exibeExtratoPDF && extrato?.dashboard.length);
  const request = { data: extrato, loading: !extrato, error, missingRoute, fetchData: () => changePeriodo(periodo) };

  const showPeriodo = (novo: Periodo) => {
    changePeriodo(novo);
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: true });
  };

  return (
    <Screen>
      <DinamicHeader title={title} showShareButton={canShare} onPressShareButton={pdf.fetchAndShare} />
      {extrato && <DateHeader extrato={extrato} callback={showPeriodo} />}
      <Frame config={config} request={request} skeleton={<Skeleton />}>
        {(shown) => <ContractList ref={list} extrato={shown} />}
      </Frame>
      <LoadingOpacity carregando={exibirLoadinOpacity(extrato, loading) || pdf.running} />
    </Screen>
  );
}
