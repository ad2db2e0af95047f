import type { ByLanguage } from '@/config/languages';

/**
 * What the user has to know before the first Tokenizing. The rest of the form is English for everybody, so the
 * other languages also say here that a wrong address costs the tokens.
 */
export const TOKENIZING_MEANING: ByLanguage<string> = {
  ar: 'يرسل Tokenizing عملات KOVA إلى محفظة لك خارج Velmora. ويستخدم cKova، فاستبدل بها الأنواع الأخرى أولًا. ولا يمكن استبدالها بـ sKova من جديد. وما يُرسَل إلى عنوان خاطئ يضيع.',
  de: 'Tokenizing sendet KOVA an eine eigene Wallet außerhalb von Velmora. Es braucht cKova, tausche andere Arten also zuerst in cKova um. Von dort führt kein Weg zurück zu sKova. Was an eine falsche Adresse geht, ist verloren.',
  en: 'Tokenizing sends KOVA to a wallet of yours outside of Velmora. It takes cKova, so you exchange other kinds for cKova first. From there, no way leads back to sKova.',
  es: 'Tokenizing envía KOVA a una cartera tuya fuera de Velmora. Usa cKova, así que cambia antes las demás clases por cKova. De cKova no se vuelve a sKova. Lo que se envía a una dirección equivocada se pierde.',
  fa: 'با Tokenizing سکه KOVA به کیف پول خودتان بیرون از Velmora می‌رود. برای این کار cKova لازم است، پس انواع دیگر را اول به cKova تبدیل کنید. دیگر نمی‌توان آن را به sKova برگرداند. آنچه به آدرس اشتباه فرستاده شود از دست می‌رود.',
  fr: 'Le Tokenizing envoie des KOVA vers un portefeuille à vous, hors de Velmora. Il lui faut des cKova : échangez d’abord les autres sortes. Aucun retour de cKova vers sKova n’est possible. Ce qui part vers une mauvaise adresse est perdu.',
  hi: 'Tokenizing आपके KOVA को Velmora से बाहर आपके अपने वॉलेट में भेजता है। इसमें cKova लगता है, इसलिए बाकी रूपों को पहले cKova में बदलें। cKova से वापस sKova नहीं बनता। गलत पते पर भेजी गई राशि वापस नहीं मिलती।',
  id: 'Tokenizing mengirim KOVA ke dompet Anda sendiri di luar Velmora. Yang dipakai adalah cKova, jadi tukar dulu jenis lain menjadi cKova. Setelah itu cKova tidak bisa kembali menjadi sKova. Yang terkirim ke alamat yang salah akan hilang.',
  ja: 'Tokenizingは、Velmoraの外にあるご自身のウォレットにKOVAを送ります。使うのはcKovaなので、ほかの種類は先にcKovaに交換してください。cKovaをsKovaに戻すことはできません。間違ったアドレスに送った分は失われます。',
  ko: '토크나이징은 KOVA를 Velmora 밖에 있는 본인의 지갑으로 보냅니다. cKova를 쓰므로 다른 종류는 먼저 cKova로 교환하세요. cKova를 다시 sKova로 바꿀 수는 없습니다. 잘못된 주소로 보낸 것은 되찾을 수 없습니다.',
  my: 'တိုကင်ပြောင်းခြင်းသည် KOVA ကို Velmora ပြင်ပရှိ သင့်ပိုက်ဆံအိတ်သို့ ပို့ပါသည်။ cKova ကို သုံးသောကြောင့် အခြားအမျိုးအစားများကို cKova သို့ အရင်လဲပါ။ cKova မှ sKova သို့ ပြန်လဲ၍ မရပါ။ လိပ်စာအမှားသို့ ပို့မိပါက ဆုံးရှုံးပါမည်။',
  ne: 'टोकनिङले KOVA लाई Velmora बाहिरको तपाईंकै वालेटमा पठाउँछ। यसमा cKova लाग्छ, त्यसैले अरू प्रकारलाई पहिले cKova मा साट्नुहोस्। cKova लाई फेरि sKova बनाउन सकिँदैन। गलत ठेगानामा पठाइएको रकम फिर्ता आउँदैन।',
  pt: 'O Tokenizing envia KOVA para uma carteira sua fora do Velmora. Ele usa cKova, então troque antes os outros tipos por cKova. A cKova não volta a ser sKova. O que é enviado a um endereço errado se perde.',
  ru: 'Tokenizing отправляет KOVA на ваш собственный кошелёк вне Velmora. Для этого нужны cKova, поэтому сначала обменяйте на них другие виды. Обменять cKova обратно на sKova нельзя. Отправленное на неверный адрес пропадает.',
  th: 'Tokenizing ส่ง KOVA ไปยังกระเป๋าเงินของคุณเองนอก Velmora โดยใช้ cKova คุณจึงต้องแลกชนิดอื่นเป็น cKova ก่อน และ cKova แลกกลับเป็น sKova ไม่ได้ สิ่งที่ส่งไปผิดที่อยู่จะสูญหาย',
  tl: 'Ipinapadala ng Tokenizing ang KOVA sa sarili mong wallet sa labas ng Velmora. Ginagamit nito ang cKova, kaya ipalit muna sa cKova ang ibang uri. Hindi na maibabalik sa sKova ang cKova. Mawawala ang naipadala sa maling address.',
  tr: 'Tokenizing, KOVA’yı Velmora dışındaki kendi cüzdanınıza gönderir. cKova kullanır, bu yüzden diğer türleri önce cKova ile değiştirin. cKova yeniden sKova olmaz. Yanlış adrese gönderilen kaybolur.',
  ur: 'ٹوکنائزنگ آپ کے KOVA کو ویلمورا سے باہر آپ کے اپنے والٹ میں بھیجتی ہے۔ اس میں cKova لگتا ہے، اس لیے دوسری اقسام پہلے cKova میں بدلیں۔ آپ کا cKova واپس sKova نہیں بنے گا۔ غلط پتے پر بھیجی گئی رقم ضائع ہو جاتی ہے۔',
  vi: 'Tokenizing gửi KOVA đến ví của chính bạn ở ngoài Velmora. Việc này dùng cKova, nên hãy đổi các loại khác sang cKova trước. cKova không đổi ngược lại thành sKova. Những gì gửi đến sai địa chỉ sẽ bị mất.',
  zh: 'Tokenizing会把KOVA发送到您自己在Velmora以外的钱包。它使用cKova，因此请先把其他种类转换成cKova。cKova无法再转换回sKova。发送到错误地址的资产无法找回。',
  zh_TW:
    'Tokenizing會把KOVA發送到您自己在Velmora以外的錢包。它使用cKova，因此請先把其他種類轉換成cKova。cKova無法再轉換回sKova。發送到錯誤地址的資產無法找回。',
};
