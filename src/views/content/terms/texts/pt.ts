/** The terms of use in Portuguese, for the same two names as the English ones. */
export function termsTextPt(termsSelector?: unknown): string {
  // Both phrases carry their own contraction of "de" with the article, because the sentence around
  // them stops at "ao seu uso". With 'Velmora' it reads "ao seu uso do Velmora, um aplicativo do
  // ecossistema Quandrel"; with no argument it reads "ao seu uso dos aplicativos e serviços do
  // ecossistema Quandrel". One is singular and the other plural, so a preposition moved into the
  // template could not suit both. The short name is the opposite case: it holds no article, since
  // the template supplies one at each use. Any value not strictly equal to 'Velmora' selects the
  // second pair.
  const [introduction, name] =
    termsSelector === 'Velmora'
      ? ['do Velmora, um aplicativo do ecossistema Quandrel', 'Velmora']
      : ['dos aplicativos e serviços do ecossistema Quandrel', 'Quandrel'];

  // The template writes masculine singular forms before the short name, such as "o", "do", "no"
  // and "pelo", so a feminine or plural name would need the text edited throughout, not just the
  // pair above. The asset rules in section 5 depend on their order: other types become cKova
  // first, cKova goes out as tokens, and cKova does not turn back into sKova. Section 8 adds the
  // step before that, where Trelping turns hourly earnings into sKova. KOVA, cKova, sKova,
  // Tokenizing and Trelping keep the same spelling in all four languages, so renaming one means
  // editing each text.
  return `
<h2>1. O que estes termos abrangem</h2>
<p>Estes termos se aplicam ao seu uso ${introduction}. Eles são um acordo entre você e a equipe Quandrel (“nós”). Ao tocar em Aceitar e criar uma conta, você concorda com eles. Se não concordar, não use o ${name}.</p>
<p>Algumas funções têm regras próprias, que são mostradas onde você as usa. Se uma dessas regras for diferente destes termos, vale a regra para aquela função.</p>

<h2>2. Quem pode usar o ${name}</h2>
<ul>
<li>Você precisa ter pelo menos 12 anos. Se a lei do seu país considerar você menor de idade, é necessária a permissão dos seus pais ou responsáveis.</li>
<li>Cada pessoa pode ter apenas uma conta.</li>
<li>As informações que você nos dá sobre si devem ser verdadeiras. Algumas não podem ser alteradas depois do cadastro.</li>
</ul>

<h2>3. Seu ID, sua senha e sua chave privada</h2>
<p>Sua conta no ${name} é formada por um ID, uma senha e um par de chaves criado no seu celular. Não mostre a senha nem a chave privada a ninguém: quem as tiver poderá usar sua conta e seus ativos.</p>
<p><b>A chave privada não fica guardada em nossos servidores. Se você a perder, não poderemos recuperá-la.</b> Faça backup do arquivo de chave criado pelo ${name} e guarde a cópia fora do celular. Você pode pedir uma nova chave. Isso pode ter um custo, e a chave antiga deixa de funcionar.</p>
<p>Se achar que outra pessoa está usando sua conta, redefina a senha imediatamente por e-mail e escreva para nós.</p>

<h2>4. Presença</h2>
<p>O ${name} conta um dia de presença quando você marca sua presença. Os dias sem marcação diminuem sua pontuação de presença. Se a pontuação chegar a 0, o ${name} não aceita mais marcações. A pontuação também define quanto você pode transferir em um ano.</p>

<h2>5. KOVA e sua carteira</h2>
<p>KOVA é a moeda do ecossistema Quandrel. A carteira do ${name} a mostra em vários tipos de ativos, cada um com um uso próprio.</p>
<ul>
<li>KOVA e seus tipos de ativos não são dinheiro, valores mobiliários, títulos de dívida nem garantias. Não garantimos que tenham ou mantenham algum valor e não os recompramos.</li>
<li>As taxas, os limites e a quantia são mostrados antes de você confirmar. As taxas não são reembolsadas.</li>
<li><b>Transferências, trocas e pedidos de Tokenizing não podem ser desfeitos.</b> O Tokenizing envia cKova como tokens para uma carteira fora do app. Os outros tipos são trocados antes por cKova, e cKova não volta a ser sKova. Verifique o ID do destinatário ou o endereço da carteira antes de confirmar. Não podemos devolver o que foi enviado ao lugar errado.</li>
<li>Uma carteira externa não faz parte do ${name}. Nela valem os termos e as taxas de quem a oferece, e não somos responsáveis por ela.</li>
</ul>
<p>Os impostos sobre o que você recebe ou vende pelo ${name} são de sua responsabilidade.</p>

<h2>6. O jogo</h2>
<p>Os personagens, itens, construções, giros e posições do ${name} existem apenas no jogo. Você pode usá-los ali, mas eles não são sua propriedade e não podem ser convertidos em dinheiro. Caixas, giros e lutas têm resultados aleatórios. O que você gasta com eles não é devolvido, seja qual for o resultado.</p>
<p>Podemos mudar o jogo, seus itens e seus preços para que o ${name} continue justo e funcionando bem.</p>

<h2>7. Terrenos</h2>
<p>O terreno que o ${name} oferece é uma cota de um lote no mapa de Orbisfeld. Ele não dá a você nenhum direito sobre terrenos reais, construções ou qualquer outra coisa naquele lugar. Depois de confirmada, a compra é definitiva.</p>

<h2>8. Verificação de identidade</h2>
<p>Para usar todas as funções do ${name}, você precisa verificar sua identidade (KYC). Isso libera, por exemplo, os terrenos, a presença diária e o Trelping, que transforma em sKova o que você ganhou por hora. Para isso, o ${name} pede fotos suas e do seu documento de identidade. Use somente o seu próprio documento e siga os passos na tela. Podemos recusar um pedido, pedir novas fotos ou verificar você de novo mais tarde. Repetir a verificação pode ter um custo, que é mostrado antes de você concordar.</p>

<h2>9. Recompensas, anúncios e convites</h2>
<p>O ${name} pode recompensar você pela presença, por assistir a anúncios, por concluir missões de parceiros ou por convidar outras pessoas. As recompensas podem mudar ou acabar e não estão disponíveis em todos os países. Quando é um parceiro que decide se a recompensa é devida, o ${name} não pode entregá-la sem a confirmação dele. Convide apenas pessoas que queiram ser convidadas.</p>

<h2>10. O que não é permitido</h2>
<p>Ao usar o ${name}, você não pode:</p>
<ul>
<li>usar a identidade de outra pessoa nem ter mais de uma conta;</li>
<li>vender, alugar ou emprestar sua conta;</li>
<li>usar programas, versões modificadas do aplicativo, um relógio errado ou falhas do aplicativo para obter vantagem;</li>
<li>atacar ou sobrecarregar nossos serviços, nem tentar acessar os dados de outras pessoas;</li>
<li>enganar, ameaçar ou assediar outras pessoas, nem violar a lei.</li>
</ul>
<p>Se fizer isso, podemos retirar o que foi obtido, restringir seu uso do ${name} ou encerrar sua conta. Se achar que houve um engano, você pode escrever para nós.</p>

<h2>11. Seus dados</h2>
<p>Para manter sua conta, o ${name} trata seu ID, seu endereço de e-mail, sua chave pública, o que você preenche no perfil e os registros da sua presença, dos seus ativos e do jogo. Além disso:</p>
<ul>
<li>As fotos de identidade servem apenas para verificar quem você é.</li>
<li>Um número de telefone verificado é guardado com criptografia de mão única e serve apenas para detectar contas duplicadas.</li>
<li>Sua localização aproximada serve apenas para abrir o mapa de terrenos perto de você. Um serviço externo a obtém a partir do seu endereço de internet.</li>
<li>As notificações são enviadas ao seu celular. Você pode desativá-las nas configurações.</li>
</ul>
<p>Outros usuários do ${name} podem ver seu ID, sua posição nas classificações e as transferências entre você e eles. Quem convidou você também vê se sua conta está ativa e verificada. Não vendemos seus dados. Você pode perguntar quais dados temos sobre você e pedir que sejam corrigidos.</p>

<h2>12. Atualizações e interrupções</h2>
<p>O ${name} precisa de conexão com a internet e de um celular com a hora certa. Podemos pedir que você instale uma atualização antes de continuar. Os serviços podem ser interrompidos por manutenção ou por falhas, e não podemos prometer que estejam sempre disponíveis.</p>

<h2>13. Nossa responsabilidade</h2>
<p>Oferecemos o ${name} com cuidado, mas no estado em que se encontra. Não somos responsáveis por perdas causadas por senha ou chave privada perdida ou compartilhada, por dados errados que você confirmou, por negócios entre usuários nem por serviços de terceiros aos quais o ${name} leva. Nada nestes termos limita os direitos irrenunciáveis que a lei do seu país garante a você, nem nossa responsabilidade por dolo ou culpa grave.</p>

<h2>14. Exclusão da sua conta</h2>
<p>Você pode excluir sua conta no ${name}. Ela é então apagada para sempre, junto com seus ativos, seus itens e seus terrenos, e nada disso pode ser recuperado. Antes de excluí-la, transfira o que quiser manter. Guardamos apenas o que a lei exige e os registros de transferências que também pertencem a outras pessoas.</p>

<h2>15. Mudanças nestes termos</h2>
<p>Podemos mudar estes termos quando o ${name} ou a lei mudar. Os novos termos são mostrados no aplicativo. Se não concordar com eles, você pode excluir sua conta. Se uma regra for considerada inválida, as outras continuam valendo.</p>

<h2>16. Contato</h2>
<p>Tem alguma dúvida sobre o ${name} ou sobre estes termos? Escreva para <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>
`;
}
