/** The terms of use in Spanish, for the same two names as the English ones. */
export function termsTextEs(termsSelector?: unknown): string {
  // The same strict comparison as in the English text, repeated here because the table hands the
  // selector on unchanged. If the name that selects the app changes, it must change in each text,
  // or this one silently falls back to the ecosystem wording. Both introductions follow "al uso
  // que haces de", so they have to fit after "de". "Velmora, una aplicación" and "las
  // aplicaciones" do, whereas a phrase starting with "el" would need the contraction "del". The
  // short name stands without an article for the same reason.
  const [introduction, name] =
    termsSelector === 'Velmora'
      ? ['Velmora, una aplicación del ecosistema Quandrel', 'Velmora']
      : ['las aplicaciones y los servicios del ecosistema Quandrel', 'Quandrel'];

  // Sentences may be rearranged as long as tags, figures and the count of names stay equal to the
  // English ones. Section 4, for example, begins with the check-in and names the app in the middle
  // of the sentence, where English begins with the name. The tags are compared in order, so bold
  // passages and list items cannot trade places. "Una sola cuenta" has to stay in words, because
  // writing "1" would add a figure that English lacks. Terms such as Tokenizing, Trelping, cKova
  // and sKova are left untranslated, so they read the same as in the English text.
  return `
<h2>1. Qué regulan estas condiciones</h2>
<p>Estas condiciones se aplican al uso que haces de ${introduction}. Son un acuerdo entre tú y el equipo de Quandrel («nosotros»). Al pulsar Aceptar y crear una cuenta, las aceptas. Si no estás de acuerdo, no uses ${name}.</p>
<p>Algunas funciones tienen reglas propias, que se muestran donde las usas. Si una de esas reglas difiere de estas condiciones, para esa función prevalece la regla.</p>

<h2>2. Quién puede usar ${name}</h2>
<ul>
<li>Debes tener al menos 12 años. Si según la ley de tu país eres menor de edad, necesitas el permiso de tu padre, tu madre o tu tutor.</li>
<li>Cada persona puede tener una sola cuenta.</li>
<li>Los datos que nos das sobre ti deben ser verdaderos. Algunos no se pueden cambiar después del registro.</li>
</ul>

<h2>3. Tu ID, tu contraseña y tu clave privada</h2>
<p>Tu cuenta de ${name} consta de un ID, una contraseña y un par de claves que se crea en tu teléfono. No compartas la contraseña ni la clave privada: quien las tenga puede usar tu cuenta y tus activos.</p>
<p><b>La clave privada no se guarda en nuestros servidores. Si la pierdes, no podemos recuperarla.</b> Haz una copia del archivo de clave que crea ${name} y guárdala fuera de tu teléfono. Puedes pedir una clave nueva. Esto puede tener un coste, y la clave anterior deja de funcionar.</p>
<p>Si crees que otra persona usa tu cuenta, restablece de inmediato la contraseña por correo electrónico y escríbenos.</p>

<h2>4. Asistencia</h2>
<p>Cuando registras tu asistencia, ${name} cuenta un día. Los días sin registro hacen bajar tu puntuación de asistencia. Si la puntuación llega a 0, ${name} ya no registra tu asistencia. De la puntuación depende también cuánto puedes transferir en un año.</p>

<h2>5. KOVA y tu cartera</h2>
<p>KOVA es la moneda del ecosistema Quandrel. La cartera de ${name} la muestra en varias clases de activos, cada una con su propio uso.</p>
<ul>
<li>KOVA y sus clases de activos no son dinero, valores, bonos ni garantías. No aseguramos que tengan o conserven un valor, y no los recompramos.</li>
<li>Las comisiones, los límites y el importe se muestran antes de que confirmes. Las comisiones no se devuelven.</li>
<li><b>Una transferencia, un cambio o una solicitud de Tokenizing no se pueden deshacer.</b> Tokenizing envía cKova en forma de tokens a una cartera fuera de la app. Las demás clases se cambian antes por cKova, y no puedes volver a convertir cKova en sKova. Comprueba el ID del destinatario o la dirección de la cartera antes de confirmar. No podemos devolver lo que se envió al lugar equivocado.</li>
<li>Una cartera externa no forma parte de ${name}. Allí se aplican las condiciones y las comisiones de su proveedor, y nosotros no respondemos de ella.</li>
</ul>
<p>Los impuestos por lo que recibas o vendas a través de ${name} corren por tu cuenta.</p>

<h2>6. El juego</h2>
<p>Los personajes, objetos, edificios, giros y rangos de ${name} existen solo en el juego. Puedes usarlos allí, pero no son de tu propiedad y no se pueden convertir en dinero. Las cajas, los giros y los combates tienen resultados al azar. Lo que gastas en ellos no se devuelve, sea cual sea el resultado.</p>
<p>Podemos cambiar el juego, sus objetos y sus precios para que todo en ${name} siga siendo justo y funcione bien.</p>

<h2>7. Terrenos</h2>
<p>El terreno que ofrece ${name} es una participación en una parcela del mapa de Orbisfeld. No te da ningún derecho sobre terrenos reales, edificios ni nada de lo que haya en ese lugar. Una compra es definitiva en cuanto la confirmas.</p>

<h2>8. Verificación de identidad</h2>
<p>Para usar todas las funciones de ${name} tienes que verificar tu identidad (KYC). Así se abren, por ejemplo, el terreno, la asistencia diaria y Trelping, que convierte en sKova lo que has ganado por horas. Para ello, ${name} te pide fotos tuyas y de tu documento de identidad. Usa solo tu propio documento y sigue los pasos de la pantalla. Podemos rechazar una solicitud, pedirte fotos nuevas o volver a verificarte más adelante. Repetir la verificación puede tener un coste, que se muestra antes de que lo aceptes.</p>

<h2>9. Recompensas, anuncios e invitaciones</h2>
<p>${name} puede recompensarte por tu asistencia, por ver anuncios, por completar las misiones de nuestros socios o por invitar a otras personas. Las recompensas pueden cambiar o terminar, y no están disponibles en todos los países. Cuando es un socio quien decide si corresponde una recompensa, ${name} no puede darla sin su confirmación. Invita solo a personas que quieran ser invitadas.</p>

<h2>10. Qué no está permitido</h2>
<p>Cuando usas ${name}, no debes:</p>
<ul>
<li>usar la identidad de otra persona ni tener más de una cuenta;</li>
<li>vender, alquilar ni prestar tu cuenta;</li>
<li>usar programas, versiones modificadas de la aplicación, un reloj mal puesto o fallos de la aplicación para obtener ventaja;</li>
<li>atacar o sobrecargar nuestros servicios, ni intentar acceder a los datos de otros;</li>
<li>engañar, amenazar o acosar a otros, ni infringir la ley.</li>
</ul>
<p>Si lo haces, podemos retirar lo que hayas ganado así, limitar tu uso de ${name} o cerrar tu cuenta. Si crees que fue un error, puedes escribirnos.</p>

<h2>11. Tus datos</h2>
<p>Para gestionar tu cuenta, ${name} trata tu ID, tu correo electrónico, tu clave pública, lo que escribes en tu perfil y los registros de tu asistencia, tus activos y el juego. Además:</p>
<ul>
<li>Las fotos de identidad sirven solo para verificar quién eres.</li>
<li>Un número de teléfono verificado se guarda con un cifrado irreversible y sirve solo para detectar cuentas duplicadas.</li>
<li>Tu ubicación aproximada sirve solo para abrir el mapa de terrenos cerca de ti. Un servicio externo la obtiene de tu dirección de internet.</li>
<li>Las notificaciones se envían a tu teléfono. Puedes desactivarlas en los ajustes.</li>
</ul>
<p>Los demás usuarios de ${name} pueden ver tu ID, tu puesto en las clasificaciones y las transferencias entre tú y ellos. Quien te invitó ve además si tu cuenta está activa y verificada. No vendemos tus datos. Puedes preguntarnos qué datos tuyos tenemos y pedir que los corrijamos.</p>

<h2>12. Actualizaciones e interrupciones</h2>
<p>${name} necesita conexión a internet y un teléfono con la hora correcta. Podemos pedirte que instales una actualización antes de continuar. Los servicios pueden interrumpirse por mantenimiento o por fallos, y no podemos prometer que estén siempre disponibles.</p>

<h2>13. Nuestra responsabilidad</h2>
<p>Ofrecemos ${name} con cuidado, pero tal como está. No respondemos de las pérdidas causadas por una contraseña o una clave privada perdidas o compartidas, por datos erróneos que hayas confirmado, por tratos entre usuarios ni por servicios ajenos a los que lleve ${name}. Nada en estas condiciones limita los derechos irrenunciables que te da la ley de tu país, ni nuestra responsabilidad por dolo o negligencia grave.</p>

<h2>14. Eliminar tu cuenta</h2>
<p>Puedes eliminar tu cuenta en ${name}. Se elimina para siempre, junto con tus activos, tus objetos y tus terrenos, y nada de ello se puede recuperar. Antes de hacerlo, transfiere lo que quieras conservar. Solo guardamos lo que exige la ley y los registros de transferencias que también pertenecen a otros.</p>

<h2>15. Cambios en estas condiciones</h2>
<p>Podemos cambiar estas condiciones cuando cambien ${name} o la ley. Las nuevas condiciones se muestran en la aplicación. Si no estás de acuerdo con ellas, puedes eliminar tu cuenta. Si una regla concreta resulta no ser válida, las demás siguen vigentes.</p>

<h2>16. Contacto</h2>
<p>¿Tienes alguna pregunta sobre ${name} o sobre estas condiciones? Escribe a <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>
`;
}
