/** The terms of use in Tagalog, for the same two names as the English ones. */
export function termsTextTl(termsSelector?: unknown): string {
  // The marker "ng" before the introduction belongs to the template, so neither phrase may begin
  // with one. 'Velmora' gives "sa paggamit mo ng Velmora, isang app sa ecosystem ng Quandrel", and
  // the other pair gives "sa paggamit mo ng mga app at serbisyo sa ecosystem ng Quandrel". The
  // second phrase speaks of several apps and services, while its short name is the single word
  // 'Quandrel', used wherever the text needs a subject or a place. A call without an argument
  // compares undefined with 'Velmora', which is false, and so takes that second pair instead of
  // failing.
  const [introduction, name] =
    termsSelector === 'Velmora'
      ? ['Velmora, isang app sa ecosystem ng Quandrel', 'Velmora']
      : ['mga app at serbisyo sa ecosystem ng Quandrel', 'Quandrel'];

  // The lines start at the left margin because a template literal keeps every space and line
  // break, so indenting them like code would put that indentation into the returned string. The
  // string also begins and ends with a line break. Quotation marks need no escaping here, but a
  // backtick or a dollar sign followed by a brace in new wording would. The short name follows
  // "ng", "sa" or "ang" as a separate word and takes no ending. Sections 5 and 14 belong together:
  // deletion removes the assets for good, so the reader is told to transfer them first, and a
  // transfer cannot be undone.
  return `
<h2>1. Ano ang saklaw ng mga tuntuning ito</h2>
<p>Nalalapat ang mga tuntuning ito sa paggamit mo ng ${introduction}. Kasunduan ang mga ito sa pagitan mo at ng team ng Quandrel ("kami"). Kapag pinindot mo ang Tanggapin at gumawa ka ng account, sumasang-ayon ka sa mga ito. Kung hindi ka sumasang-ayon, huwag gamitin ang ${name}.</p>
<p>May sariling patakaran ang ilang feature, at ipinapakita ito kung saan mo ginagamit ang feature. Kung iba ang patakarang iyon sa mga tuntuning ito, ang patakaran ang masusunod para sa feature na iyon.</p>

<h2>2. Sino ang puwedeng gumamit ng ${name}</h2>
<ul>
<li>Dapat ay hindi bababa sa 12 taong gulang ka. Kung menor de edad ka ayon sa batas ng bansa mo, kailangan mo ng pahintulot ng magulang o tagapag-alaga.</li>
<li>Isang account lang ang puwede sa bawat tao.</li>
<li>Dapat ay totoo ang sinasabi mo sa amin tungkol sa sarili mo. May ilang impormasyong hindi na mababago pagkatapos magparehistro.</li>
</ul>

<h2>3. Ang iyong ID, password, at pribadong susi</h2>
<p>Binubuo ang account mo sa ${name} ng isang ID, isang password, at isang pares ng susi na ginagawa sa telepono mo. Huwag ibigay kaninuman ang password at pribadong susi: magagamit ng sinumang may hawak ng mga ito ang account at mga asset mo.</p>
<p><b>Hindi naka-save sa mga server namin ang pribadong susi. Kapag nawala mo ito, hindi namin ito mababawi.</b> Paki-back up ang file ng susi na ginagawa ng ${name} at itago ang kopya sa labas ng telepono mo. Puwede kang magpagawa ng bagong susi. Maaaring may bayad ito, at hindi na gagana ang lumang susi.</p>
<p>Kung sa tingin mo ay may ibang gumagamit ng account mo, i-reset kaagad ang password mo sa pamamagitan ng email at sumulat sa amin.</p>

<h2>4. Pagdalo</h2>
<p>Binibilang ng ${name} ang isang araw ng pagdalo kapag nag-check in ka. Bumababa ang marka ng pagdalo mo sa mga araw na wala kang check-in. Kapag naging 0 ang marka, hindi na tatanggap ng check-in ang ${name}. Nakabatay rin sa marka kung gaano karami ang maililipat mo sa isang taon.</p>

<h2>5. Ang KOVA at ang wallet mo</h2>
<p>Ang KOVA ang coin ng ecosystem ng Quandrel. Ipinapakita ito ng wallet sa ${name} bilang ilang uri ng asset, at may sariling gamit ang bawat isa.</p>
<ul>
<li>Hindi pera, securities, bond, o kolateral ang KOVA at ang mga uri ng asset nito. Hindi namin ginagarantiyahan na may halaga ang mga ito o mananatili ang halaga ng mga ito, at hindi namin binibili ang mga ito pabalik.</li>
<li>Ipinapakita ang mga bayarin, limitasyon, at halaga bago ka magkumpirma. Hindi ibinabalik ang mga bayarin.</li>
<li><b>Hindi na maaaring bawiin ang paglipat, pagpapalit, o kahilingan sa Tokenizing.</b> Ipinapadala ng Tokenizing ang cKova bilang mga token sa wallet sa labas ng app. Ipinapalit muna sa cKova ang ibang uri, at hindi na maibabalik sa sKova ang cKova. Pakitingnan nang mabuti ang ID ng tatanggap o ang address ng wallet bago ka magkumpirma. Hindi namin maibabalik ang naipadala sa maling lugar.</li>
<li>Hindi bahagi ng ${name} ang isang panlabas na wallet. Ang mga tuntunin at bayarin ng provider nito ang nalalapat doon, at hindi namin ito pananagutan.</li>
</ul>
<p>Ikaw ang mananagot sa mga buwis sa anumang natatanggap o ibinebenta mo sa pamamagitan ng ${name}.</p>

<h2>6. Ang laro</h2>
<p>Sa laro lang umiiral ang mga karakter, item, gusali, spin, at ranggo sa ${name}. Puwede mong gamitin ang mga ito roon, pero hindi mo pag-aari ang mga ito, at hindi maipapalit sa pera ang mga ito. Nakabatay sa pagkakataon ang resulta ng mga kahon, spin, at laban. Hindi ibinabalik ang ginastos mo sa mga ito, anuman ang resulta.</p>
<p>Puwede naming baguhin ang laro, ang mga item nito, at ang mga presyo nito para manatiling patas at maayos ang ${name}.</p>

<h2>7. Lupa</h2>
<p>Ang lupang iniaalok ng ${name} ay bahagi ng isang parisukat sa mapa ng Orbisfeld. Hindi ito nagbibigay sa iyo ng karapatan sa totoong lupa, sa mga gusali, o sa anupamang nasa lugar na iyon. Pinal na ang pagbili kapag nakumpirma mo na ito.</p>

<h2>8. Pag-verify ng pagkakakilanlan</h2>
<p>Bago mo magamit ang lahat ng feature ng ${name}, kailangan mong i-verify ang pagkakakilanlan mo (KYC). Binubuksan nito, halimbawa, ang lupa, ang araw-araw na pagdalo, at ang Trelping, na ginagawang sKova ang kinita mo bawat oras. Para dito, humihingi ang ${name} ng mga larawan mo at ng dokumento ng pagkakakilanlan mo. Sarili mong dokumento lang ang gamitin, at sundin ang mga hakbang sa screen. Puwede naming tanggihan ang isang aplikasyon, humingi ng mga bagong larawan, o i-verify kang muli sa susunod. Maaaring may bayad ang pag-uulit ng pag-verify, at ipinapakita ito bago ka sumang-ayon.</p>

<h2>9. Mga gantimpala, patalastas, at imbitasyon</h2>
<p>Maaari kang bigyan ng ${name} ng gantimpala para sa pagdalo, panonood ng mga patalastas, pagtapos ng mga misyon ng mga partner, o pag-imbita ng iba. Maaaring magbago o matapos ang mga gantimpala, at hindi available ang mga ito sa lahat ng bansa. Kung partner ang nagpapasya kung may gantimpala, hindi ito maibibigay ng ${name} nang walang kumpirmasyon ng partner. Imbitahan lang ang mga taong gustong maimbitahan.</p>

<h2>10. Ano ang hindi pinapayagan</h2>
<p>Kapag ginagamit mo ang ${name}, hindi ka puwedeng:</p>
<ul>
<li>gumamit ng pagkakakilanlan ng ibang tao, o magkaroon ng mahigit sa isang account;</li>
<li>magbenta, magparenta, o magpahiram ng account mo;</li>
<li>gumamit ng mga program, binagong bersyon ng app, maling orasan, o mga depekto ng app para makalamang;</li>
<li>umatake o mag-overload sa mga serbisyo namin, o sumubok na makuha ang data ng iba;</li>
<li>mandaya, magbanta, o manggulo ng iba, o lumabag sa batas.</li>
</ul>
<p>Kung gagawin mo ito, puwede naming bawiin ang nakuha mo, limitahan ang paggamit mo ng ${name}, o isara ang account mo. Puwede kang sumulat sa amin kung sa tingin mo ay pagkakamali ito.</p>

<h2>11. Ang data mo</h2>
<p>Para mapatakbo ang account mo, pinoproseso ng ${name} ang ID mo, ang email address mo, ang pampublikong susi mo, ang inilalagay mo sa profile mo, at ang mga tala ng pagdalo mo, ng mga asset mo, at ng laro. Bukod dito:</p>
<ul>
<li>Ginagamit lang ang mga larawan ng pagkakakilanlan para matiyak kung sino ka.</li>
<li>Itinatago nang may one-way encryption ang na-verify na numero ng telepono, at ginagamit lang ito para matukoy ang mga duplicate na account.</li>
<li>Ginagamit lang ang tinatayang lokasyon mo para buksan ang mapa ng lupa malapit sa iyo. Inaalam ito ng isang panlabas na serbisyo mula sa internet address mo.</li>
<li>Ipinapadala sa telepono mo ang mga notification. Puwede mong i-off ang mga ito sa settings.</li>
</ul>
<p>Makikita ng ibang user ng ${name} ang ID mo, ang puwesto mo sa mga ranggo, at ang mga paglipat sa pagitan mo at nila. Makikita rin ng nag-imbita sa iyo kung aktibo at na-verify ka. Hindi namin ibinebenta ang data mo. Puwede mong itanong sa amin kung anong impormasyon mo ang hawak namin at ipatama ito.</p>

<h2>12. Mga update at pagkaantala</h2>
<p>Kailangan ng ${name} ng koneksyon sa internet at ng teleponong may tamang oras. Maaari naming hilingin na mag-install ka ng update bago ka magpatuloy. Maaaring maantala ang mga serbisyo dahil sa maintenance o mga depekto, at hindi namin maipapangako na palaging available ang mga ito.</p>

<h2>13. Ang pananagutan namin</h2>
<p>Maingat naming ibinibigay ang ${name}, pero ayon sa kasalukuyan nitong kalagayan. Hindi namin pananagutan ang mga pagkaluging dulot ng nawala o ibinahaging password o pribadong susi, ng maling detalyeng kinumpirma mo, ng mga transaksyon ng mga user sa isa't isa, o ng mga serbisyo ng iba na pinupuntahan mula sa ${name}. Walang anuman sa mga tuntuning ito ang naglilimita sa mga karapatang ibinibigay sa iyo ng batas ng bansa mo at hindi maaaring isuko, o sa pananagutan namin sa sinadyang pagkakamali o malubhang kapabayaan.</p>

<h2>14. Pagbura ng account mo</h2>
<p>Puwede mong burahin ang account mo sa ${name}. Permanente na itong mabubura, kasama ang mga asset, item, at lupa mo, at wala sa mga ito ang mababawi. Ilipat muna ang gusto mong itabi bago mo ito gawin. Ang itinatago lang namin ay ang hinihingi ng batas, at ang mga tala ng paglipat na pag-aari din ng iba.</p>

<h2>15. Mga pagbabago sa mga tuntuning ito</h2>
<p>Puwede naming baguhin ang mga tuntuning ito kapag nagbago ang ${name} o ang batas. Ipinapakita sa app ang mga bagong tuntunin. Kung hindi ka sumasang-ayon sa mga ito, puwede mong burahin ang account mo. Kung may isang patakarang mapatunayang walang bisa, mananatiling may bisa ang iba.</p>

<h2>16. Makipag-ugnayan</h2>
<p>May tanong ka ba tungkol sa ${name} o sa mga tuntuning ito? Sumulat sa <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>
`;
}
