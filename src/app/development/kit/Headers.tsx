import { useState } from 'react';
import { DinamicHeader, Header } from '../../../ui/header';
import { CancelHeader } from '../../../ui/header/CancelHeader';
import { Tab } from '../../../ui/layout/Tab';
import { Sans } from '../../../ui/text';
import { Example, Examples } from './Example';
import { longMessage, nothing } from './samples';

function WithSearch({ start }: { start: string }) {
  const [search, setSearch] = useState(start);
  return <DinamicHeader title="Rede credenciada" searchValue={search} searchCallback={setSearch} showLine />;
}

const tabs = ['Em aberto', 'Em análise', 'Concluídas no último ano'].map((name, index) => ({ id: index + 1, name }));

export function Headers() {
  return (
    <Examples>
      <Example title="DinamicHeader: título, subtítulo, rolado">
        <DinamicHeader title="Boletos" />
        <DinamicHeader title="Declarações para o imposto de renda" subtitle="Zelumar Maré Alta Enfermaria" showLine />
      </Example>
      <Example title="DinamicHeader: pesquisa, informações, compartilhar">
        <WithSearch start="" />
        <WithSearch start="cardiologista no continente" />
        <DinamicHeader closeIcon title="Laudo" infoData="prazo" showShareButton onPressShareButton={nothing} />
        <DinamicHeader back={false} title="Serviços" backgroundColor="#EEEEEE" />
      </Example>
      <Example title="Header">
        <Header title="Sobre o aplicativo" />
      </Example>
      <Example title="CancelHeader">
        <CancelHeader title="Filtros" onCancel={nothing} />
      </Example>
      <Example title="Tab">
        <Tab tabs={tabs}>
          {tabs.map(({ id, name }) => (
            <Tab.Panel key={id} id={id}>
              <Sans style={{ paddingVertical: 15 }}>{`${name}: ${longMessage}`}</Sans>
            </Tab.Panel>
          ))}
        </Tab>
      </Example>
    </Examples>
  );
}
