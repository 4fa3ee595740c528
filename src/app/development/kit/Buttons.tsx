import { Button } from '../../../ui/button';
import { SvgIcon } from '../../../ui/icons';
import { Sans } from '../../../ui/text';
import { getColors } from '../../../ui/theme';
import { Example, Examples } from './Example';

const variants = ['principal', 'secundario', 'secundarioBorda', 'negativo', 'link'] as const;
const sizes = ['grande', 'medio', 'pequeno'] as const;
const faces = ['Light', 'Regular', 'RegularItalic', 'SemiBold', 'Bold', 'ExtraBold'] as const;
const longLabel = 'Solicitar autorização de procedimento com internação';

const WhiteIcon = () => <SvgIcon name="map" width={18} height={18} fill={getColors().branco} />;

export function Buttons() {
  return (
    <Examples>
      <Example title="Sans">
        {faces.map((face) => (
          <Sans key={face} font={face} style={{ fontSize: 16 }}>
            {`${face}: coração, atenção, 1.234,56`}
          </Sans>
        ))}
      </Example>
      {variants.map((variant) => (
        <Example key={variant} title={`Button ${variant}`}>
          {sizes.map((size) => (
            <Button key={size} variant={variant} size={size} style={{ marginBottom: 8 }}>
              {`Tamanho ${size}`}
            </Button>
          ))}
        </Example>
      ))}
      <Example title="Button: sem uso, com ícone, texto longo">
        <Button disabled style={{ marginBottom: 8 }}>
          Continuar
        </Button>
        <Button Icon={WhiteIcon} style={{ marginBottom: 8 }}>
          Abrir no mapa
        </Button>
        <Button Icon={WhiteIcon} iconPosition="right" size="grande" style={{ marginBottom: 8 }}>
          {longLabel}
        </Button>
        <Button size="pequeno">{longLabel}</Button>
      </Example>
    </Examples>
  );
}
