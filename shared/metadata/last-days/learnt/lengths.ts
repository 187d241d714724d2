// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

/**
 * Supplies learned numbers as plain data: one shared scale factor and one block of text with a row
 * per feature, and no logic of its own. A row is a key, a tab and a four-character code, as in
 * "unit:day", tab, "Kw"U". The tab is the only dependable separator, because keys may hold colons
 * ("a::") and spaces, even at either end ("kk: {D} "), so trimming a row or collapsing its
 * whitespace would change its key. The text starts and ends right at the backticks, so splitting
 * on newlines gives no blank row. A backtick, backslash or "${" inside a row would need escaping.
 */
export const LENGTH_TABLE: LearntTable = {
  scale: 0.04832,
  lines: `a:!	M&/v
a:#	/CMb
a:%	=,<{
a:.	M>Jc
a::	7R"{
a:;	J@VQ
a:?	)WPO
a:a	Qa:N
a:aan	8KRa
a:ab	Xf?7
a:ablauf	j;AC
a:abzug	LeF<
a:afloop	W@JW
a:after	3A7u
a:ahead	c><E
a:almeno	9MLa
a:als	98Ok
a:am	DLl>
a:an	>KI^
a:anche	aJ>G
a:ander	QB<X
a:année	CLc?
a:ante	a-#Q
a:antelación	RE=W
a:anticipo	KH@Z
a:aprè	*Y%b
a:are	NC<f
a:arrive	CKg9
a:art	;OXU
a:as	BI>e
a:assureur	KLDa
a:auf	ga98
a:avant	b12N
a:avec	R?GY
a:avis	;7Dm
a:aviso	<;@n
a:año	B>]K
a:back	CGCe
a:bank	IEMa
a:be	^N]=
a:before	U?.Z
a:begleichen	JiL7
a:bezorgd	MhN8
a:bij	OE:^
a:bill	K;Li
a:binnen	P0>k
a:bis	1Xk7
a:brief	da<;
a:but	FC>h
a:calendario	ea@4
a:cancel	VK<U
a:carta	_F=B
a:carte	Fe9D
a:caso	P<@[
a:ce	=r98
a:cette	aMHC
a:charge	DBHh
a:che	aNKE
a:chi	5KUZ
a:ci	Ua5I
a:cirugía	GC8i
a:claim	KEEa
a:cliente	6IIh
a:clos	?KaL
a:como	XA=[
a:compter	<PMW
a:con	3Q8m
a:condition	EM@e
a:condizioni	?J=f
a:contract	]D_>
a:contrario	7[<V
a:contrato	?BXY
a:contratto	baI<
a:così	EL?c
a:cover	@GBi
a:cualquier	?aGP
a:cumple	IKl4
a:curso	dHJ>
a:d'avance	dCT<
a:da	4cWP
a:daarna	;Ti9
a:dal	9TJS
a:dalla	,Y:Y
a:dan	67Zc
a:danach	XXa9
a:das	fd82
a:dat	J9QW
a:data	Y[V9
a:date	NaKA
a:de	P[8R
a:del	Na<G
a:della	Wc6C
a:delle	6GEk
a:dem	@]QK
a:demeure	C;Kg
a:den	lL@=
a:der	[[/E
a:des	^U;G
a:desde	7_AL
a:despué	I:SW
a:deze	B~E#
a:di	a<BP
a:die	W"=t
a:dies	@fG>
a:disdetta	7G^P
a:do	eF8?
a:don't	HDCe
a:donc	Y99^
a:door	HDeA
a:dopo	W<=Z
a:droit	A>UZ
a:due	I78m
a:durch	HIFa
a:dénonciation	3IR_
a:día	@W?Q
a:each	>TPS
a:een	?/aS
a:ein	B57o
a:einddatum	NEbE
a:einde	ZC?L
a:eine	;BBk
a:einer	;FEi
a:el	Dfa4
a:email	BJ?g
a:end	E;S[
a:ende	cELA
a:ending	BFi:
a:entro	9?2u
a:er	TG_?
a:erbij	6CZO
a:erhalt	FiK8
a:es	@4Mg
a:est	XYT;
a:está	:FZR
a:euro	3ah7
a:fall	9GXV
a:fecha	[;@U
a:fee	EIKc
a:fin	k>J<
a:fine	gLJ9
a:frist	]8DL
a:from	GL>a
a:fällig	@bCE
a:für	]>TJ
a:garantie	B?6q
a:geen	D;;l
a:gekündigt	iH9D
a:geschlossen	AIl4
a:go	?JLf
a:grati	B@9k
a:has	G?Fb
a:hasta	<2bK
a:have	F9@q
a:hay	fDA?
a:heeft	EBHd
a:het	aD;M
a:hábil	/Y4Z
a:i	UaP>
a:if	F6Ib
a:ihnen	D?Bj
a:ik	4GWX
a:il	=PWP
a:im	Y.1Y
a:in	a+IS
a:intende	[NY:
a:is	eQN9
a:issue	Iad4
a:it	S7CV
a:it's	ZG]?
a:its	K?H_
a:je	JF-a
a:jour	=a?S
a:jusqu'au	G@_H
a:kann	:_CJ
a:km	HDBe
a:kündigen	Z?CK
a:l'avance	f<@A
a:l'envoi	=b?E
a:l'échéance	iV>;
a:la	NT.[
a:lang	C+[O
a:las	6B7w
a:late	HDHd
a:later	7@Ar
a:lavorativi	P-@k
a:le	IEfD
a:lease	YL]=
a:least	>NBf
a:les	aa<9
a:letter	<_CG
a:lettre	dJQ:
a:ley	EDHb
a:lo	RQ)d
a:loi	?3Dp
a:loopt	X@NQ
a:los	B23x
a:mail	]_N9
a:may	FC?k
a:me	M<0a
a:melden	B-Jr
a:mes	8JGk
a:met	U6aI
a:mit	@@YZ
a:mogen	W>CR
a:moin	WI8W
a:mois	QAc>
a:moment	@G4o
a:month	AGIf
a:move	IBIe
a:más	0W,g
a:même	>HVX
a:möglich	KDHc
a:na	DU.Z
a:naar	T9/[
a:nach	4a3N
a:nadat	GdI?
a:natural	Qe1A
a:ne	NA/j
a:netto	@];J
a:new	EIDb
a:niet	R?RQ
a:nieuwe	UJ>T
a:no	J/8h
a:nos	<a?V
a:not	aEQC
a:notice	JJ+e
a:notification	L;Je
a:nous	LN%e
a:o	YU'Z
a:oder	[0Kl
a:of	XN:V
a:off	JEAe
a:ohne	Aa^;
a:old	LICa
a:om	@WPL
a:ombudsman	HGJb
a:on	M3Ka
a:ons	S74g
a:onze	ZN;K
a:op	^@k0
a:open	CD=g
a:opzegtermijn	@@>h
a:or	iT?<
a:otro	Y?a=
a:ou	Fe:E
a:oud	JJ8i
a:our	=EOa
a:out	T>TO
a:ouvrabl	F;Fe
a:ouvré	53:w
a:over	]aT:
a:par	UQ^?
a:para	4j3O
a:part	GDGa
a:parti	>MLa
a:partir	>BM_
a:pas	J:1m
a:pec	AI8i
a:per	Q&Ka
a:period	eHZ5
a:periodo	XN[?
a:período	]M]:
a:peut	I;Va
a:please	^WF?
a:plus	->Cs
a:por	p)[.
a:pour	E]>S
a:preaviso	aG=K
a:preavviso	kE99
a:première	HDHa
a:presente	DyA'
a:price	GK?b
a:prima	]:)T
a:prior	hGK8
a:prix	II?d
a:provision	@VJR
a:préavi	J>:c
a:présent	G@@e
a:puis	D?WV
a:può	8=9q
a:qr	MeM;
a:que	:PSY
a:queda	[G;S
a:qui	[c@;
a:rate	QBc?
a:recepción	PeD;
a:recibo	HcBB
a:reconduction	;J]P
a:rekenen	=WKO
a:renew	aP^7
a:renewal	JFAa
a:rental	=JGf
a:rinnova	HKbH
a:rinnovato	[NY:
a:réception	EZ<Q
a:s	e=5I
a:sa	LEIa
a:salvo	/IGn
a:same	NH6_
a:sauf	3HXY
a:scadenza	^7KI
a:schreiben	EgJ9
a:schriftelijk	bFEB
a:schriftlich	mCT2
a:se	CQp:
a:sein	fHE<
a:senza	L^]?
a:sera	VH:a
a:service	EJFa
a:shown	DGFc
a:si	P,SS
a:sich	]:g9
a:sie	F7SY
a:siempre	>ADi
a:siguient	@W>P
a:siguiente	YC>[
a:sin	]aO8
a:since	E<;m
a:sofern	7IYQ
a:soit	ZbB9
a:son	F;6k
a:sonst	dDCE
a:spätesten	?aAH
a:stilzwijgend	ULe7
a:su	aTFB
a:sul	kHB<
a:superada	HF8i
a:sur	F?7p
a:tacitamente	YMa:
a:tard	<J:i
a:tegen	MK6a
a:tenzij	2K@n
a:term	a>^:
a:termina	=@YL
a:termine	HDeC
a:terug	H0Eq
a:tevoren	a86N
a:than	9LJh
a:that	^3=R
a:them	HFId
a:they	^E=G
a:this	2hP@
a:tien	ED>i
a:time	DE>m
a:tot	EGaB
a:tout	IJBb
a:u	:D?j
a:um	]@a6
a:un	cYB<
a:una	*>6~
a:und	JDz)
a:unles	%EFz
a:uns	P@UO
a:us	:K6i
a:usted	@:=r
a:uw	c9QK
a:va	a:VL
a:vanaf	DT;V
a:vencimiento	j^58
a:verlängert	FCbA
a:verlängerung	PJ=U
a:via	cK@B
a:von	8/Rc
a:voor	R4_I
a:vooraf	J=9b
a:voorhand	hA9>
a:vorher	P28[
a:votre	V@KS
a:vous	AX5_
a:want	jI@7
a:we'll	K=Ig
a:wenn	:K?l
a:werden	;YEV
a:weten	L;<a
a:which	V>MX
a:wieder	Y^Q;
a:wij	O8Ab
a:will	LZZ@
a:wir	aQ=K
a:wird	U3Ga
a:with	SS8U
a:without	JH?f
a:worden	V1=a
a:wordt	Z]L>
a:writ	UA3W
a:written	SC=X
a:x	E33r
a:y	4:bW
a:ya	?7Id
a:year	gKD<
a:you	L0Jc
a:your	WM&]
a:zijn	SW=M
a:zu	8g?E
a:zugang	=gA=
a:zum	mQ=9
a:{x}	G.~5
a:¤	(@Mi
a:ça	GE7l
a:è	G,Le
a:être	K;Gi
aa:# #	NJ7a
aa:# %	@"=~
aa:# euro	5Qj>
aa:# km	KIDb
aa:# {x}	JB5l
aa:# ¤	:5Za
aa:. #	N7VU
aa:; in	?HWU
aa:a #	B?>n
aa:a la	hOB@
aa:a partir	E9VV
aa:aan vast	?GCh
aa:ahead .	T@CT
aa:al vencimiento	fCGA
aa:am {x}	@Hm8
aa:an .	5D=t
aa:ante .	Y<:M
aa:ante de	N@HY
aa:anticipación a	nLK0
aa:aprè la	AW;S
aa:aprè mise	C>Kf
aa:art .	=<[[
aa:at the	?a9P
aa:at ¤	LNAb
aa:au moin	bKAF
aa:au plus	?Q;c
aa:avant .	6;@n
aa:avant l'échéance	lJE6
aa:avant la	U?>T
aa:avant le	PH>V
aa:before it	CIDa
aa:before the	aF>H
aa:before {x}	gOI:
aa:begleichen .	KhM8
aa:bij u	K_[;
aa:bis {x}	=Bj;
aa:brief bij	McN=
aa:dagteken .	N;Ne
aa:date .	fGCS
aa:date of	BoD1
aa:de #	Ccc4
aa:de antelación	SE@S
aa:de dagteken	N:Ng
aa:de garantía	HEGd
aa:de la	@S:Y
aa:de las	<IAk
aa:de preaviso	_H>H
aa:del {x}	S7Q^
aa:della presente	HnF2
aa:desde el	=dP<
aa:deze brief	JkK5
aa:di preavviso	kE:8
aa:dies schreiben	EgJ9
aa:du {x}	N8?f
aa:e così	EMAa
aa:e si	ELm5
aa:einde van	YJ?K
aa:einer frist	DM:g
aa:el {x}	3*q?
aa:en demeure	C;Kg
aa:en el	S/<a
aa:ende der	jF@9
aa:er nicht	:K?j
aa:es nicht	EM<h
aa:fecha de	_3IZ
aa:fin de	aHEG
aa:garantie .	JKFa
aa:gekündigt werden	BKMa
aa:gekündigt wird	iMK5
aa:hasta el	D;US
aa:het einde	ZC?L
aa:hábil .	@4Dr
aa:hábil siguient	N2Mo
aa:il {x}	3Mk:
aa:in textform	gDK@
aa:in writ	[C<L
aa:invoice .	KiI8
aa:is bezorgd	NaOA
aa:it ends	7LKi
aa:jusqu'au {x}	IJe<
aa:l'échéance .	Y>AU
aa:la date	5UD[
aa:la fecha	_3IZ
aa:la fin	c?@F
aa:la ley	EDIa
aa:la notification	L;Je
aa:la recepción	KeM<
aa:la réception	HZ<Q
aa:las part	@MEe
aa:lavorativi .	C@Dl
aa:le {x}	EHp1
aa:mail .	a[I8
aa:met {x}	=JaD
aa:mise en	C;Kg
aa:mit einer	@M9j
aa:moin avant	eMJ;
aa:más .	<IGi
aa:na de	CZ?N
aa:na het	C9Ik
aa:nach der	;SIT
aa:nach zugang	?iB9
aa:nadat deze	LiM7
aa:netto .	KnL1
aa:nicht mit	EM;f
aa:nicht spätesten	FMFa
aa:nicht {x}	>N?k
aa:notice .	"XBq
aa:notifica .	G?Hd
aa:of this	9hB<
aa:of {x}	<RWX
aa:ohne abzug	LeF<
aa:on the	EH7j
aa:on {x}	B8XZ
aa:op voorhand	hA9>
aa:op {x}	8?l8
aa:out .	cBZ?
aa:ouvré .	@ABl
aa:para cirugía	GC8i
aa:partir de	H2En
aa:plus .	:EIl
aa:plus tard	=L=e
aa:preavviso .	oJ=2
aa:presente .	HjF6
aa:prima della	]F>J
aa:prior to	hIL6
aa:que se	RHc;
aa:que vous	7?:r
aa:ricevimento della	LhG8
aa:rinnovato per	aNW<
aa:s notice	eH??
aa:salvo disdetta	>NCe
aa:salvo que	>MGe
aa:sauf dénonciation	;M@g
aa:scadenza .	XA=O
aa:schriftlich gekündigt	aMDD
aa:se termine	TKa=
aa:sein .	aMJA
aa:si intende	[NY:
aa:son terme	aNLA
aa:suivant la	AHMc
aa:termine le	TKa=
aa:terug .	K9Ni
aa:textform gekündigt	aOO?
aa:the date	BvB*
aa:the end	ID>c
aa:the same	9I8s
aa:the term	cIAA
aa:this letter	=YDN
aa:to the	[C=V
aa:to {x}	CJcB
aa:u is	NaOA
aa:unles you	=MDj
aa:van de	^T7M
aa:van tevoren	Y97P
aa:vast .	<IDk
aa:vencimiento .	e?BG
aa:verlengd .	KJ1h
aa:vor ablauf	dK?A
aa:vorher .	J@D[
aa:votre assureur	KLDa
aa:wenn er	<LBh
aa:werden .	6HIm
aa:wird .	a7HN
aa:with {x}	DMJa
aa:written notice	UD>U
aa:y se	>Jk;
aa:you cancel	FNGa
aa:zu begleichen	JiL7
aa:zum ende	bIB@
aa:zum {x}	_K[:
aa:{x} .	G9}-
aa:{x} ;	AHi9
aa:{x} and	CHd?
aa:{x} e	NJg:
aa:{x} notice	:K9q
aa:{x} prima	>L;h
aa:{x} vor	ANAh
aa:¤ #	1FOa
aa:à l'avance	f<@A
aa:à partir	HL=a
b0:#	F?7i
b0::	keF+
b0:a	%e;T
b0:ab	CEDd
b0:about	:CAo
b0:after	@O7^
b0:al	HDAh
b0:alle	7<4u
b0:almeno	_?;J
b0:als	(8;}
b0:altri	/U+g
b0:and	@ABk
b0:another	>I2p
b0:aprè	?<;o
b0:auf	DIk5
b0:avez	AT4Y
b0:binnen	-g.O
b0:bis	AFLd
b0:bitte	>aLS
b0:by	<J?m
b0:cada	;@1t
b0:con	a/#Q
b0:conservé	EEDe
b0:d	EW4]
b0:da	4X6f
b0:dan	EV1X
b0:das	aMMA
b0:depui	B;5r
b0:di	5GhI
b0:dopo	>3<z
b0:dura	>>h>
b0:durante	>>7s
b0:durée	:=s-
b0:duurt	@Dd?
b0:eerste	A?I_
b0:en	-0+~
b0:entro	3a.U
b0:every	>A6p
b0:for	C9YW
b0:further	6b7O
b0:für	+:aQ
b0:garanti	LGFa
b0:garantie	LJ=e
b0:hasta	GHIa
b0:have	:U=Z
b0:höchsten	?FCj
b0:in	0L(r
b0:innert	Cf>?
b0:is	>2S]
b0:jeweil	+GNf
b0:jusqu'à	?ELd
b0:kündigungsfrist	nD73
b0:last	<B6t
b0:laufzeit	3<YL
b0:least	_@@L
b0:les	8[6S
b0:los	7Q-_
b0:me	pLJ0
b0:met	8=Dj
b0:mindesten	H@Bc
b0:minsten	[<6Q
b0:mit	^7(M
b0:na	B;WU
b0:net	Al2:
b0:nicht	iLI6
b0:noch	?>8o
b0:nog	/e,L
b0:of	2NcG
b0:ogni	=H3u
b0:on	4GEl
b0:ons	cJb.
b0:opzegtermijn	P:=V
b0:otro	1C7v
b0:over	HG:i
b0:pendant	<7Bm
b0:per	"*Ya
b0:por	%9W]
b0:pour	"6aZ
b0:primero	HB@f
b0:résiliation	aGHB
b0:sous	<U<X
b0:term	=5w*
b0:than	K?;c
b0:tiene	BW?T
b0:to	<?Ao
b0:tot	M9>e
b0:trascorsi	F7@n
b0:u	a55S
b0:uiterlijk	aD>F
b0:um	)B@v
b0:unas	GFDa
b0:uns	aJJD
b0:upon	LG@a
b0:vale	?;aE
b0:van	W7[I
b0:voor	-<WT
b0:weer	=E8n
b0:weitere	;HCk
b0:wij	AHGd
b0:wir	*8-~
b0:with	AJIc
b0:within	;U<Z
b0:you	S7dA
b0:your	?Ge=
b0:{x}	Q6bC
b0:à	,q/9
b1:#	WJ4W
b1:%	H=.s
b1::	-2Gt
b1:aan	Z4<c
b1:abonnement	DKm3
b1:account	XF:a
b1:agreement	DHh9
b1:al	_F?O
b1:and	<GJe
b1:at	]=4V
b1:baja	Z@<N
b1:bedrag	MgL9
b1:conclu	CLh9
b1:contrario	iNL6
b1:da	aHEG
b1:dan	BF:k
b1:dans	9Z9T
b1:dat	][=@
b1:de	RE8a
b1:den	ADGh
b1:despué	GBEe
b1:di	e@>E
b1:die	[I@J
b1:disdetta	i>?9
b1:duración	CGj7
b1:durata	<@w&
b1:durée	>K>i
b1:délai	>[?M
b1:en	BX<W
b1:es	=Bj>
b1:est	cB5C
b1:extend	:K@m
b1:for	0E.{
b1:frist	YK3P
b1:für	;CP_
b1:garantía	IJCb
b1:give	U:@U
b1:heeft	?U:X
b1:in	G10g
b1:innerhalb	8S?V
b1:is	E@_K
b1:je	<=aU
b1:jeweil	8GT[
b1:kann	CHLa
b1:kündigungsfrist	CEGc
b1:la	=:YT
b1:le	g[T2
b1:les	:LJb
b1:less	fKL;
b1:lo	jEH8
b1:los	@e7D
b1:länger	:BGk
b1:mail	S@IV
b1:moin	4=9s
b1:momento	;KIe
b1:more	DFEg
b1:más	<?:r
b1:of	>L>h
b1:om	A[8R
b1:op	NIg9
b1:opzeggen	[B@I
b1:pay	LCJa
b1:payable	EpD1
b1:per	J9;h
b1:più	A;1v
b1:plazo	/Mj;
b1:plus	I49g
b1:por	;IXV
b1:preaviso	iDF:
b1:preavviso	XB8R
b1:préavi	]>6M
b1:périod	9IN_
b1:que	[>6V
b1:reconduit	DL@e
b1:renew	5J:w
b1:repart	AK9l
b1:report	E>Lf
b1:rinnova	BN@d
b1:se	A7;m
b1:sich	4H9t
b1:sie	a8BF
b1:sont	CA@k
b1:telken	BJ=f
b1:term	;ga1
b1:termijn	a@RE
b1:termine	4M9_
b1:the	M=0k
b1:u	Hd/H
b1:um	5I>m
b1:up	:9Ta
b1:vale	?COV
b1:verlengd	7L]O
b1:verlängerung	BKIb
b1:wieder	;FCl
b1:wij	AEJd
b1:wir	[26W
b1:wird	L6Y]
b1:writ	KBNc
b1:ya	=H?i
b1:{x}	MBj9
b1:¤	EP/a
b1:à	b>:I
b2:#	3b"c
b2:%	EYa:
b2::	?"Mk
b2:;	/BWk
b2:and	3PSW
b2:are	DU8Y
b2:au	MV8R
b2:be	9OB]
b2:by	H@Ja
b2:cliente	KJFa
b2:da	C?Bl
b2:danach	BMGb
b2:dat	E@Dg
b2:de	J<O[
b2:del	a<]A
b2:di	ZK4S
b2:disdetta	nKF1
b2:door	<J=i
b2:du	9=Cm
b2:e	Cc6J
b2:een	b4GM
b2:eine	SU]>
b2:en	8f,S
b2:er	D<XU
b2:es	IGDa
b2:est	43eM
b2:for	5:0~
b2:il	ZVV@
b2:in	714~
b2:is	9ONX
b2:ist	Kda6
b2:it	VD:Y
b2:je	Re:A
b2:krijgt	<<Fj
b2:kunt	ICLb
b2:le	)ZUV
b2:moment	?MM]
b2:more	]=GJ
b2:no	T>8V
b2:non	EW6Z
b2:notice	mJ>7
b2:of	_8QS
b2:on	=D:r
b2:op	8G1r
b2:per	bEW;
b2:period	BL@e
b2:please	VfK7
b2:por	O?-b
b2:que	e<;C
b2:renew	@NHd
b2:se	-QUS
b2:sera	@BBi
b2:si	.7X]
b2:sich	6K?m
b2:sie	FC9g
b2:te	KS=T
b2:tell	EFLd
b2:term	>>Oc
b2:the	cAQ>
b2:to	BT6a
b2:u	NKbC
b2:una	a3aD
b2:und	b[::
b2:unles	iKM8
b2:uns	iAH>
b2:va	NL7]
b2:vanno	H?Hg
b2:vengono	G@Ch
b2:verlängert	;KAk
b2:von	D?Kh
b2:voor	]C[>
b2:vous	:e-J
b2:we	Z@GK
b2:wij	@;Ii
b2:will	;IIg
b2:wordt	JKj6
b2:y	?X:S
b2:you	M/[[
b2:your	]1AT
b2:{x}	KU*_
b2:¤	>V2^
b2:à	?8N^
b2:è	19Dr
b:#	<W]G
b:%	4RLS
b:;	@MFa
b:aan	O[7M
b:aangegaan	FKj6
b:ab	1Z;]
b:ablauf	9IJj
b:about	G46q
b:account	WT8O
b:afbetalingsplan	?CAj
b:after	4O@c
b:again	I9Bn
b:agreement	DAl>
b:al	6;(}
b:algemene	F<aP
b:all	<;aG
b:alla	478}
b:alle	N;-m
b:almeno	a?:M
b:alor	=2dE
b:als	Y04]
b:altri	;U+d
b:ander	RC?W
b:annuo	II5k
b:année	aWJ@
b:another	<I2q
b:answer	LCMa
b:ante	307~
b:antelación	gA2@
b:apply	8IIk
b:aprè	8G6h
b:are	+S,k
b:arrendamiento	EKdA
b:as	_H>J
b:ascensor	IC?e
b:así	3E:r
b:at	f2/M
b:au	WP@O
b:auch	MhW5
b:auf	J@^L
b:aus	8XYI
b:automatico	^I=M
b:automatisch	NK:a
b:automáticamente	MK6f
b:aux	HB5l
b:avant	0?;s
b:avanti	ZG>V
b:avez	8NZL
b:avis	j4:=
b:aviso	j7<?
b:avviene	>U?a
b:avviso	6BFm
b:back	6;?u
b:bailleur	;ICh
b:baja	^82I
b:bank	CFAg
b:be	6JP^
b:been	?C/w
b:before	>LJa
b:bei	P)2m
b:betaal	NfN;
b:betal	KcL@
b:betrag	BmI6
b:beträgt	BDe@
b:bewaar	=B7q
b:bezwaar	M6Mk
b:bill	>aFG
b:binnen	-b.T
b:bis	=:;t
b:bitte	LQ;U
b:bleibt	>D;k
b:blijft	:=6s
b:blijven	A?;o
b:bond	F=Fc
b:brauchen	eC@>
b:brief	j?C;
b:c	>IFg
b:cada	9?@n
b:can	G>VS
b:carencia	CC3n
b:carri	FMDd
b:carry	?LFh
b:carta	eID?
b:carte	?4Aq
b:cas	<7Dq
b:caso	]=6V
b:ce	VB9Y
b:certificat	HH?g
b:change	<HHi
b:chaque	aW3N
b:charg	E6Bo
b:check	C?@m
b:chi	hT+?
b:ci	S]+H
b:claim	HEId
b:client	YQ7Q
b:cliente	@?4k
b:cobertura	@>8s
b:come	8<V^
b:como	7:ZY
b:complaint	K?Ke
b:compte	T<CZ
b:comptez	E<Al
b:comunica	oK>4
b:con	k7J?
b:conclu	AJj7
b:condition	YXS?
b:condizioni	WUZ@
b:congé	l@9;
b:conservé	DEBe
b:continu	aI7N
b:contrario	pKJ/
b:contrat	D<aM
b:contrato	49Ya
b:contratto	1@bQ
b:courrier	MF@X
b:crown	ILBe
b:cuando	=HHf
b:cuenta	<8?m
b:customer	aIKE
b:d	DQ4a
b:da	HK2d
b:daarna	CT,a
b:dal	:;Ua
b:dan	NC7_
b:danach	.8S_
b:dann	HX3U
b:dans	BU1Z
b:dat	aS(J
b:daten	C=Hh
b:dato	K>Je
b:de	:SQV
b:debe	fYB6
b:deberá	N?K[
b:del	O,V]
b:della	F?Ah
b:delle	jCV6
b:dem	Y6ZK
b:demande	UC<T
b:demeure	CiF:
b:dentro	6V3X
b:denuncia	N6Em
b:deposit	H@Ib
b:deposito	HG?d
b:depui	M84q
b:der	@@Ma
b:derzeit	FEAd
b:des	95>q
b:descuento	Bc8K
b:desde	?EDf
b:desistir	HLCa
b:despué	6?<r
b:deuda	L??g
b:deux	U49i
b:deze	>?XW
b:dice	bG8M
b:die	??Ua
b:disdetta	n8G9
b:disdetto	aNFH
b:dispone	Fm@4
b:disposez	EaBF
b:dit	?E>e
b:doce	NIe:
b:doen	DE;f
b:doet	kDB6
b:doit	b4Ec
b:donné	gB=C
b:door	3A4w
b:dopo	3.Wb
b:dos	G=9o
b:droit	>AcJ
b:dura	99cE
b:duración	:?t/
b:durante	<=3w
b:durata	/7p7
b:durch	<;Im
b:durée	/7t5
b:duurt	8Bk9
b:défaut	ScE=
b:déjà	ECFe
b:délai	YP(S
b:dénonciation	aGFF
b:día	9EFl
b:een	c?<Q
b:eerste	N=XM
b:ein	7Z7[
b:eine	JhW9
b:einer	W?BS
b:einhaltung	gGK9
b:einwendungen	L8Li
b:either	eKK<
b:elke	W;7[
b:elle	];KK
b:en	G[-[
b:end	UG?S
b:ends	NJ>a
b:ensuite	SA.c
b:entenderá	>LDf
b:entro	3^-U
b:equipment	FHGb
b:equipo	F9S^
b:er	Z9FV
b:es	[8_=
b:escrito	_I@C
b:ese	?H>k
b:essere	<:Gk
b:est	H+W[
b:esta	G1Sc
b:et	PH<Y
b:etwa	>HEj
b:eur	JaCG
b:euro	6MOV
b:every	;@5r
b:extend	UH>V
b:factur	LaHB
b:factura	:VIP
b:facture	DcDA
b:fall	r584
b:fare	>^DI
b:faut	gA:<
b:fermo	GG@h
b:fin	cI?D
b:fino	6;8r
b:for	>:Qe
b:frai	=aIR
b:free	7JFj
b:frist	XK3P
b:from	a@<H
b:further	N_1M
b:für	G>RX
b:gaat	=DO[
b:garanti	J:@l
b:garantie	G?7q
b:garantía	F@:n
b:geef	:@Ij
b:gegen	G7Jm
b:geht	hF=?
b:get	<BEl
b:gilt	S7^E
b:give	Z6=Q
b:go	LKCa
b:graag	OS;S
b:grati	HJHa
b:ha	1=]S
b:haben	:5Kh
b:hace	7/;{
b:had	[8=O
b:has	]7BV
b:hasta	1C;y
b:hat	Y>a=
b:have	XI2Y
b:hebben	6=]N
b:heeft	FaX<
b:hiermit	CiZ2
b:hire	:HbG
b:home	>FAj
b:huur	6IP]
b:huurder	H=?h
b:höchsten	>EBl
b:i	FF?b
b:ihn	aGDC
b:ihnen	,X7^
b:ihr	^;_>
b:ihre	;H6l
b:ik	]?WF
b:im	8a=N
b:inachtnem	fI<?
b:initial	CHg=
b:innerhalb	5]>L
b:innert	Cf>?
b:internet	CaX8
b:into	Y=HV
b:invitiamo	NfK9
b:is	0LP^
b:isn't	QaIB
b:it's	_<4K
b:jederzeit	3FBp
b:jusqu'au	P@3^
b:jusqu'à	?ELd
b:kan	O=8_
b:kann	R>ET
b:keep	YD_=
b:klachten	I-Bv
b:kommen	[aK<
b:komt	@D=g
b:krijgt	-c6W
b:kunnen	EHFa
b:kunt	6>Bp
b:kwijtscheld	M9Ji
b:können	P1?b
b:kündigung	MB3^
b:kündigungsfrist	c>4E
b:l'abbonamento	:A]J
b:la	@QIa
b:laat	a9>O
b:landlord	>VK[
b:las	HG&j
b:last	7;_M
b:laufzeit	D2gA
b:law	@AaQ
b:le	PU9U
b:least	a>>K
b:leest	8Gq/
b:lei	;>7t
b:les	0Q.i
b:less	hCI=
b:lettera	eMB=
b:lettre	YH>N
b:ligne	;ENf
b:like	KEaD
b:livraison	I4Lm
b:lo	Y?)V
b:long	aL?I
b:look	JK:h
b:loopt	6BVX
b:looptijd	BGo2
b:los	0X"d
b:länger	W@ES
b:maar	kH]-
b:mail	j53C
b:mancanza	a^C>
b:massimo	C@Ai
b:may	3ADu
b:me	s007
b:mediante	fLK:
b:meet	=GAk
b:mehr	]?UD
b:meld	D@>g
b:melden	B<Hj
b:member	dJHA
b:meno	cKE?
b:merci	WaE?
b:met	S6DS
b:mezzo	mME5
b:mindesten	H@Bc
b:minimum	9;^L
b:minsten	[<6Q
b:mismo	O;XO
b:mit	WK%T
b:moet	ZV?K
b:moin	[23X
b:moment	1GIm
b:momento	.FBr
b:more	V:@Z
b:muss	]:>M
b:must	^L:L
b:más	G34q
b:máximo	ABAk
b:médical	FI?g
b:mínimo	O?^D
b:naar	[W=G
b:nach	"Y3b
b:nada	R:Ca
b:ne	W7PS
b:need	_A>H
b:net	Al2:
b:neue	=GDj
b:new	1;]R
b:next	PG=Z
b:nicht	kDAB
b:niet	^O1M
b:no	i:@G
b:noch	S<LX
b:nog	.a*V
b:noleggio	@E_I
b:non	UR?M
b:nos	aR;G
b:nosotro	;EOa
b:not	_Y;@
b:notice	n:5:
b:notificación	bJK@
b:nouveau	8G;n
b:nouvell	HLAe
b:nuevo	E=?l
b:numéro	H?[P
b:nur	LGbE
b:obra	@<7n
b:oder	]R?F
b:of	U;_G
b:off	=.]_
b:oggetto	EEo1
b:ogni	;E2u
b:ohne	?Z,b
b:oltre	=UBY
b:om	=P2]
b:on	DGIa
b:once	A6Bs
b:online	7DHj
b:ons	Z8ZD
b:onze	D3WV
b:ook	9=9s
b:op	A=He
b:opnieuw	@J;l
b:oponerse	mML3
b:opzegg	[K?N
b:opzeggen	l>;;
b:opzegtermijn	Q87V
b:or	[VV>
b:otro	a@3N
b:ou	IN9[
b:our	9WIZ
b:out	BBBf
b:over	3D3u
b:overeenkomst	6HfC
b:pagamento	Bg?>
b:pagare	JaEA
b:paid	GbCD
b:paiement	>OBV
b:par	jN0F
b:para	n9)G
b:part	[@;O
b:parte	<:aY
b:parti	eIH?
b:partir	V>=Y
b:party	aXK=
b:parviendra	D>Ji
b:pas	T6PQ
b:pasado	I@Ic
b:passé	Ce:K
b:pay	I?Gf
b:payable	DtD,
b:pec	kD:=
b:pendant	<4=r
b:per	]3KQ
b:periode	SI8^
b:periodo	0BN]
b:permanencia	9Cl;
b:período	@LId
b:petit	QF8d
b:peut	(9A~
b:piano	CA<g
b:plan	HC?d
b:plazo	MPm2
b:please	ApB<
b:plus	R/IZ
b:podrá	5:>u
b:poi	C@SY
b:policy	<BaN
b:por	P7YO
b:possibile	BLJa
b:possible	;GBk
b:possono	=@Ke
b:poursuit	YL@O
b:preaviso	d?B@
b:preavviso	N@3^
b:presente	AJ<c
b:prezzo	<FM^
b:prima	>>Nb
b:primero	HB@f
b:prorroga	UH6Y
b:préavi	s4%=
b:prévenir	5GEm
b:prórroga	gFHA
b:próximo	Ze=<
b:pued	7CAm
b:puede	>6?p
b:può	<S9^
b:qualsiasi	9JHg
b:quando	4>Ar
b:que	[0LQ
b:queda	2;]N
b:qui	b9W>
b:raccomandata	j[D1
b:rate	Y;2^
b:rechnung	=eE@
b:recibo	BZ<R
b:reclami	I?Fa
b:recommandé	vHG)
b:recommandée	kJB7
b:reconduction	NA:^
b:reconduit	]G5S
b:recour	=8Ck
b:remain	>J?m
b:rendez	??Ih
b:renew	SH8^
b:renewal	6FHm
b:renouvelé	RK8[
b:renovado	ZK=P
b:rent	=R<f
b:rental	?IId
b:renueva	[I9Q
b:repart	NJ6e
b:report	D=Kg
b:request	aJMA
b:resta	CG=k
b:reste	I@Ff
b:return	O7Ee
b:ricorso	H1Bp
b:rien	@9:m
b:rinnova	QL:[
b:rinnovato	:MEh
b:rinnovo	LE8a
b:rinuncia	fKF<
b:roll	TG-c
b:règlement	M_[8
b:réception	fHJ;
b:réclamation	H?Ff
b:résiliation	oDA1
b:s	]@9Q
b:sagt	eLJ;
b:salvo	rDC1
b:same	kLE7
b:sans	6O>d
b:sarà	I5Cl
b:sauf	o@?8
b:scadenza	OG=a
b:schriftelijk	l6D@
b:se	KABa
b:seit	FAAj
b:selbst	7JVX
b:senza	GG9f
b:sera	B20t
b:serve	aNH@
b:service	EEBg
b:servicio	_6AS
b:setzt	QK?Z
b:shall	<JEg
b:should	E8Gp
b:si	b:AO
b:sich	P83j
b:sie	aN&O
b:sigue	_H3M
b:sin	?8Bm
b:sind	/FRb
b:siniestro	B=>j
b:so	a8>K
b:sofern	bLI?
b:sola	D=Dk
b:solito	IAFc
b:solo	dA@B
b:son	a3;J
b:sono	9Uc@
b:sont	2[9V
b:sous	:T<Z
b:souscrit	JLaB
b:spese	?_DL
b:stand	F<@i
b:still	KFHa
b:stilzwijgend	ZH+X
b:stoppen	aDY9
b:su	I6L^
b:subject	D?6k
b:successive	;J7o
b:suo	BC7m
b:sur	M0Ab
b:suspension	CGBf
b:tacite	UI@T
b:take	>,Ot
b:tard	Z?BN
b:tegenbericht	ZH>R
b:telken	[?'[
b:tell	K7Gd
b:ten	RP>R
b:tenzij	m@B:
b:term	,Lp9
b:termijn	b?OE
b:terminat	eJN<
b:termine	SZ0K
b:terug	M4Lm
b:than	L;:e
b:thank	ML@b
b:that	*_EU
b:the	V>MP
b:then	QF/c
b:they	;A?o
b:this	A:Ck
b:ti	@F=j
b:tiene	1I8k
b:time	M^>L
b:toch	M<@e
b:took	HHaC
b:tot	H97j
b:tous	L@Ff
b:tout	185z
b:toute	]<AM
b:trascorsi	D2?r
b:tu	aAh4
b:tutto	<5Qb
b:tácitamente	AK6n
b:término	GIc@
b:u	@ZZE
b:uiterlijk	[C<O
b:um	TU:S
b:un	_S@D
b:una	]%KS
b:unas	GFDa
b:und	_E,S
b:under	;EMa
b:une	[4VN
b:unit	@GM]
b:unles	~M?"
b:uns	q3:=
b:unter	gFK:
b:until	QH@Y
b:upon	JG?_
b:us	a;5W
b:usted	PV7N
b:uw	05Ii
b:va	XD-a
b:vale	0)aQ
b:vanaf	QE:Y
b:vanno	B=>o
b:vanzelf	ABbB
b:vast	?CaD
b:vencimiento	=h=A
b:vengono	G@Ch
b:verhuurder	7HDj
b:verlengd	]FT?
b:verlängert	UF9a
b:verlängerung	0FCs
b:vertrag	O=WM
b:vez	B9Bq
b:via	;=WS
b:vigencia	RAh8
b:vigente	<D:m
b:vincolo	>DZL
b:vogliono	V@HQ
b:volta	<F7q
b:vom	9;Ji
b:voor	D6VT
b:voortgezet	NK8a
b:vos	;6Jl
b:votre	^0h6
b:vuole	nD<3
b:wait	HI:j
b:warranty	JGEc
b:was	?7TV
b:we	Y-,_
b:we'll	8]PK
b:weer	N@1l
b:weg	DJAa
b:weitere	;HCk
b:wenn	fSB>
b:wer	L<:]
b:werden	D@Eg
b:which	4FTa
b:who	SG>Z
b:wie	JQ2^
b:wieder	E?:h
b:wil	[Y?B
b:will	;F8m
b:wir	;a>W
b:wird	RcP;
b:wish	cKJ?
b:with	4>Rh
b:within	:W=Y
b:worden	>C<m
b:would	[K@N
b:writ	v@H/
b:written	jJJ8
b:wurde	5DbH
b:ya	GG:g
b:year	cCBE
b:you	G@XW
b:you're	>DbD
b:your	G9jC
b:zeggen	FB:b
b:zij	7K>m
b:zijn	Vc?@
b:zit	AF=l
b:zonder	NE;_
b:zu	76;s
b:zum	a=;I
b:{x}	V=D]
b:¤	8_DP
b:à	_g-B
b:è	:IQa
b:écrit	X<FS
b:été	?<aI
b:être	I7Fl
bb:# #	?7ZT
bb:# %	9RNP
bb:# and	A<ZO
bb:# de	E@e?
bb:# die	AJh:
bb:# if	NeL=
bb:# per	EW>W
bb:# {x}	I7:p
bb:# ¤	:^AO
bb:. #	7PTV
bb:: #	[.[H
bb:: {x}	2A1z
bb:a further	0_3W
bb:a la	aHDD
bb:a los	;)7~
bb:a mezzo	mME5
bb:a été	@EbE
bb:after that	;JLg
bb:al {x}	>J8k
bb:and renew	UJ>W
bb:and you	=IIh
bb:art .	N5N[
bb:as long	bMEB
bb:at least	a>>K
bb:automática por	AMDc
bb:automáticamente por	EL7k
bb:avec un	<][F
bb:avis de	e9<B
bb:aviso de	W>@R
bb:bail est	XNZ>
bb:be return	LCLa
bb:bedrag binnen	MgL9
bb:bei uns	eCF@
bb:bij de	K;Fh
bb:bis {x}	TE7a
bb:cas de	@CGf
bb:caso di	ECBc
bb:con preavviso	KG9_
bb:con raccomandata	aaL6
bb:con una	jBa.
bb:conclu pour	CKh9
bb:condition de	a]E<
bb:congé donné	fKE<
bb:contract ends	EMDd
bb:contrario con	iNL6
bb:contratto si	GL8e
bb:dans les	=[8T
bb:de baja	a@8K
bb:de eerste	@=YN
bb:de factuur	M3Kn
bb:de la	9QcC
bb:de las	aLDJ
bb:de los	@U?S
bb:de moin	AFAe
bb:de no	gaG2
bb:de nous	ZaF:
bb:de overeenkomst	=KcF
bb:de plus	KJCb
bb:de régler	NaN>
bb:de votre	BZ>U
bb:del {x}	CH6m
bb:dentro de	:X6T
bb:despué de	BABi
bb:di disdetta	iGG5
bb:donné par	eKG<
bb:duración de	EJh7
bb:durata :	AEf:
bb:durata di	AFp0
bb:délai de	[O.M
bb:een termijn	h@=E
bb:einhaltung einer	cLL=
bb:el plazo	?a5O
bb:el servicio	a6EY
bb:el {x}	30Tb
bb:en cas	EAHe
bb:en demeure	IgJ:
bb:en el	DS;W
bb:en la	RB@S
bb:en los	=gB?
bb:en un	=5<s
bb:en wordt	PL<a
bb:ends on	ALCf
bb:er nicht	e?IG
bb:er verlängert	CLEa
bb:es de	=CVU
bb:es por	HLg:
bb:est de	aA5J
bb:euro #	HI6a
bb:extend by	<KAk
bb:for a	7AbJ
bb:for another	EK6h
bb:for more	GJIa
bb:for successive	<K;l
bb:for the	3AAt
bb:for up	MJGa
bb:for {x}	cIFA
bb:frist von	YO9K
bb:from you	iFI8
bb:garantía de	KJ@c
bb:give you	.8Az
bb:ha durata	GLd<
bb:haben sie	C9Em
bb:has a	B@UR
bb:het binnen	@OCX
bb:if you	:.^a
bb:il contratto	9D_N
bb:il {x}	D:d@
bb:in caso	FCBb
bb:in writ	n@I6
bb:inachtnem van	fI<?
bb:innerhalb von	:Z?O
bb:is extend	<KBj
bb:is more	KCIc
bb:it will	CLGd
bb:it's been	FF<h
bb:jederzeit mit	*GBv
bb:jeweil um	RL>[
bb:jusqu'au {x}	PA4]
bb:krijgt u	A4Er
bb:kunt u	ABHj
bb:können sie	ECKd
bb:la cobertura	CFAh
bb:la prórroga	nLK2
bb:laat het	]:FM
bb:las obra	EC9i
bb:las part	kMI4
bb:laufzeit bis	^D8S
bb:le bail	9LS^
bb:le délai	SH;W
bb:le préavi	gH><
bb:le {x}	W2^H
bb:les factur	LaHB
bb:less than	iJJ9
bb:lettre recommandée	iJB8
bb:lo contrario	eNN:
bb:long as	bMEB
bb:los primero	HB@f
bb:länger als	:BGk
bb:mehr als	;DIk
bb:membership runs	GNGa
bb:merci de	WbH<
bb:met een	_@NE
bb:met inachtnem	fI<?
bb:moin de	6?<o
bb:momento con	?JKb
bb:more than	A?Ap
bb:must be	A6Fr
bb:must give	@IHc
bb:más de	<>:r
bb:nicht mehr	cK[7
bb:nicht mit	nMI2
bb:not less	hKJ:
bb:o pec	jIJ5
bb:of your	7KNe
bb:ohne kündigung	KJ@^
bb:om de	A?8i
bb:on the	JL;g
bb:on {x}	3BYV
bb:op de	RE1b
bb:op met	OH?W
bb:op {x}	;:Od
bb:paid within	MgN8
bb:par lettre	iMG7
bb:par écrit	_=HL
bb:pay within	LCJa
bb:payable within	HkH6
bb:per altri	3?/x
bb:per {x}	JH<b
bb:period of	3PWT
bb:periodo de	AI5n
bb:più di	A;1v
bb:plazo de	AT)[
bb:please pay	McL=
bb:plus de	?5:v
bb:por otro	BH>f
bb:preaviso de	fFJ9
bb:preavviso di	WD9R
bb:prorroga por	OJ;]
bb:préavi :	kF>5
bb:préavi d	?LKd
bb:préavi de	[D@L
bb:préavi est	WG<O
bb:può essere	D>Ij
bb:que no	YA@R
bb:raccomandata o	eJK:
bb:reconduit pour	NL@]
bb:rendez vous	FFJa
bb:renew for	KH6g
bb:renew unles	fLM:
bb:renovado por	?NDf
bb:repart pour	AK9l
bb:rinnova di	NM@Z
bb:runs until	?LDi
bb:salvo disdetta	aON?
bb:se ha	;E4q
bb:se non	V>@W
bb:se prorroga	QH5]
bb:se renueva	UJ:W
bb:sera reconduit	DLEb
bb:setzt sich	@L@h
bb:si rinnova	JL:b
bb:sich um	KI8c
bb:sie können	Y;KR
bb:sont conservé	HHGa
bb:stilzwijgend verlengd	CK:f
bb:successive period	@L=i
bb:suspension possible	ELGa
bb:telken met	OE:^
bb:tell us	;7Ir
bb:term :	CkI6
bb:term of	@@m9
bb:termijn van	c@6L
bb:termine di	MO4X
bb:the contract	DNKa
bb:the last	@B9p
bb:the renewal	7LKi
bb:to be	8WDU
bb:to us	cELB
bb:to you	8Q?^
bb:tous les	L@Ff
bb:tout moment	:JJc
bb:tácitamente por	AK6n
bb:u kunt	@FFb
bb:um jeweil	@J?f
bb:um {x}	cMK;
bb:un plazo	MS5V
bb:una antelación	pHB0
bb:una vez	EEDg
bb:und ist	S]@E
bb:und verlängert	?MDe
bb:unles you	mLL2
bb:unpaid for	MKDa
bb:unter einhaltung	gGK9
bb:until {x}	TK@V
bb:up to	:X?Y
bb:van de	97,w
bb:van een	aLI@
bb:verlengd met	3MaN
bb:verlängert sich	HH8h
bb:verlängerung kann	9MMg
bb:verlängerung um	?KHe
bb:vous avez	@S>X
bb:vous disposez	EaBF
bb:vous parviendra	D>Ji
bb:we may	AILc
bb:we need	sJK-
bb:we will	;NLe
bb:wenn er	[?JP
bb:wieder für	;FCl
bb:wordt stilzwijgend	IL:a
bb:writ within	F@Mg
bb:y a	@B7n
bb:y se	MA<_
bb:you about	>KFg
bb:you can	;JGh
bb:you give	aLN@
bb:you have	JR5[
bb:you may	@MNc
bb:your account	ON:W
bb:zahlbar innert	MaL?
bb:{x} ;	QD9W
bb:{x} and	?EId
bb:{x} con	A:k<
bb:{x} danach	>K>i
bb:{x} de	2JHp
bb:{x} e	LF.i
bb:{x} en	S?-a
bb:{x} et	WE0a
bb:{x} kündigungsfrist	aK>G
bb:{x} pour	Baa9
bb:{x} salvo	eLK:
bb:{x} se	YMa=
bb:{x} und	SI;Y
bb:{x} unles	sKH-
bb:{x} y	1?8w
bb:¤ #	KX?Q
bb:à la	G;Dd
bb:à tout	@JJ^
bb:è di	HHd>
f:!	aAUA
f:%	S8HZ
f:.	GDKc
f:?	.<Z^
f:a	9nKE
f:aan	O^3M
f:ab	<RSW
f:abbuchung	<@e@
f:aber	Y:@Q
f:ablauf	4<aN
f:abonnement	761r
f:about	GFEb
f:account	;R^K
f:again	Qda5
f:agreement	c@@G
f:ahí	>YaC
f:al	=^RK
f:alleen	XC?R
f:almeno	EHBd
f:also	9@Lb
f:altri	[B>S
f:altro	Ha^9
f:am	aEBI
f:an	O.-n
f:anche	>2)~
f:anno	KAFb
f:annual	8O@c
f:annuelle	^FR?
f:année	Q=NT
f:another	?BdB
f:ante	8GT[
f:any	>a;S
f:app	g8;I
f:aprè	XP6Q
f:arrêter	AAf>
f:as	5Ti8
f:assureur	A>@j
f:at	NPa@
f:atención	F>Bk
f:atentamente	=B3p
f:aussi	AAHe
f:avec	8=Mf
f:avez	6:[T
f:away	KE?i
f:año	@H;l
f:b	XK9S
f:back	KF=_
f:baja	T@UO
f:balance	U??[
f:bank	LP>Y
f:be	>aIO
f:before	;<TW
f:beginnt	C@Ah
f:bei	L[;O
f:beim	:9Jm
f:bescheid	BF9j
f:betaalt	AhV8
f:betal	87>u
f:bien	I=9c
f:bij	I2"z
f:binnen	O:TU
f:bis	HQ;^
f:bitte	CM+d
f:bleibt	[U5M
f:blijft	JT9Z
f:bonne	N<9^
f:buon	EE9j
f:by	647|
f:c'est	>[_<
f:cada	X1_I
f:call	e8?@
f:cambia	@Hi9
f:can	;aNJ
f:can't	@WGT
f:canone	Z@9Y
f:card	E+Mv
f:carry	S^_7
f:cas	DGGc
f:casa	]?4K
f:ce	S_S=
f:certificat	AJHd
f:cette	>HQ[
f:change	ALFe
f:charge	H<M_
f:chat	i>C<
f:chi	04Bo
f:chiuso	DIFc
f:ci	C34u
f:claim	DT:W
f:client	=^8Q
f:cliente	P4P]
f:clos	QH=Y
f:code	YhB8
f:come	?9YW
f:compagnia	QW?U
f:comunidad	HA<j
f:con	<USQ
f:conforme	CE?i
f:consommation	JIEa
f:consumer	?HZO
f:continue	TE@X
f:contract	@DXN
f:contrario	FbV;
f:contrato	?CLa
f:contratto	=N_K
f:copie	U:Cb
f:cordiali	:;[V
f:cour	^N?L
f:cover	GbEC
f:cualquier	RD?V
f:cuenta	9R2a
f:cuota	a8<N
f:cure	ZI7a
f:customer	JR?]
f:d	2RLX
f:d'hiver	6@Go
f:daarna	YZh0
f:dag	=Q8g
f:dalla	Z[b5
f:dann	LR7Y
f:dans	;X]@
f:dass	@IDh
f:date	GD:h
f:debit	MlL<
f:del	;6Rc
f:della	14^S
f:demande	J@[K
f:den	XE0X
f:derecho	F;Eh
f:des	@VAY
f:despué	Da^?
f:deuda	PfE8
f:deze	-MLg
f:diciembre	P2La
f:die	Ka3P
f:dies	CdJ@
f:direct	TkL9
f:diritto	AS8c
f:disdetta	E?bE
f:distinti	X@HR
f:do	:[e8
f:doit	EEMa
f:don't	^4SD
f:door	NFaF
f:dopo	^O4N
f:dossier	]<Na
f:drop	@VB[
f:due	OeKO
f:durante	8F[X
f:durch	=[AM
f:durée	M:O[
f:dès	>ASc
f:défaut	WmJ/
f:délai	GS=V
f:día	R5bC
f:e	KkL=
f:each	LAHa
f:een	OW:P
f:ein	Vc6B
f:einddatum	>=UZ
f:einde	9JKb
f:eine	:O;c
f:einen	OI>^
f:el	R^>K
f:elle	>TXM
f:ende	D8eH
f:ensuite	@^g2
f:er	QGh?
f:es	]U@G
f:escrita	FE?e
f:escrito	B:i?
f:ese	DZe6
f:essere	>?Nh
f:esta	a^V4
f:está	@q>1
f:eur	0ja7
f:euro	O_T>
f:even	@Z6S
f:factuur	9>[X
f:faire	B@Gd
f:fee	:SAZ
f:fees	8WYP
f:fermé	Q@<c
f:fianza	FB>d
f:fin	O5ZM
f:fine	V?MO
f:finish	Q<5g
f:fino	]:LM
f:firma	Q;UU
f:first	<?aN
f:fixed	LV7Z
f:foto	F=If
f:frai	/f4R
f:free	B?;i
f:freundlichen	AEGg
f:from	G7XS
f:gaat	gTU;
f:garanti	BKDa
f:garantie	YY=G
f:geen	Y.-n
f:gegeben	D<Bk
f:gegen	D^;L
f:geht	Aa8Q
f:gekündigt	;8XX
f:geld	??7l
f:geldig	OH6b
f:genügt	aGa8
f:gesloten	F<>o
f:gilt	^M[>
f:gli	C[<U
f:goes	HE7m
f:grati	:R/_
f:groet	d4=D
f:grüße	N@CW
f:grüßen	AEGg
f:h	3LGh
f:ha	</Bq
f:haben	5.Y]
f:hacerlo	?LVR
f:hai	<CcE
f:has	GF.k
f:hasta	9R;f
f:hat	7[<Y
f:have	H0UX
f:hay	T=FW
f:hebben	AH:c
f:heeft	WR2a
f:het	"Paa
f:hoeft	[=PI
f:home	M?RX
f:hoogachtend	LDFa
f:huurder	<KXa
f:if	C[7X
f:ihnen	B5Fh
f:ihr	_L5L
f:ihre	Q?aG
f:il	KIi<
f:importo	F7Ec
f:instalment	E][?
f:insurance	I?Bd
f:invoice	D.Bv
f:it	;Vl<
f:iva	N95l
f:jaar	a<>V
f:jahr	Ve@<
f:jeweil	TCd=
f:junta	C<XS
f:jusqu'au	f-SA
f:jusqu'à	@IEg
f:kan	?SH]
f:kann	>3>t
f:kantoor	F>@m
f:karte	O?7e
f:keep	;KUT
f:keer	8@Bl
f:keine	8<Y_
f:klachten	55Uc
f:know	>ZYD
f:kosten	DW_?
f:kostet	9AFi
f:krijgt	BC5j
f:kunt	M;XR
f:können	]WR=
f:kündigen	>>Pf
f:kündigung	c?FD
f:kündigungsfrist	5Ef=
f:l	OY;P
f:l'avance	L[_:
f:la	E_<U
f:laatste	4Di<
f:las	3UNZ
f:last	R?9c
f:late	BF?j
f:le	=JWS
f:leave	;FYP
f:lei	?=cE
f:les	1Z4]
f:lettre	MJaB
f:ley	BW=W
f:licence	HDaC
f:lieu	C>Ec
f:lo	J];O
f:loopt	:al3
f:los	O@UQ
f:ltd	AAIf
f:m	L3Q]
f:ma	^R5W
f:maand	@W]G
f:maar	EC<j
f:mail	_9QC
f:manutenzione	[A>S
f:may	aV@H
f:me	b@CG
f:melden	9WKR
f:meno	D@Ka
f:merci	=J1j
f:met	>[UK
f:mijn	QBBa
f:mindestlaufzeit	?Jf>
f:mit	4LZT
f:moet	CU<[
f:mogen	JDHd
f:mois	U;OX
f:moment	T8WO
f:monitor	dIDA
f:mora	IfE;
f:multa	N_<D
f:must	J]^<
f:más	V]W;
f:möglich	A@R]
f:n'avez	CLaD
f:nach	?R<Y
f:nada	Q;YH
f:name	:OEa
f:ne	Mia-
f:need	A><p
f:nel	DA7m
f:next	>=SX
f:nicht	V?PP
f:noch	?U7V
f:nodig	IG>e
f:nog	eH]5
f:noi	DQ@^
f:non	9TRP
f:noth	I7Oc
f:nous	FGcG
f:nouveau	6<[T
f:novedad	HG>g
f:nuevo	GH?d
f:number	8ARX
f:nuovo	K;;h
f:o	0]HW
f:oder	?ea8
f:of	I1Sa
f:oficina	>EXQ
f:ogni	ICDb
f:om	aW>?
f:on	JQf;
f:one	^=d8
f:only	?U@W
f:onze	VW6N
f:ook	U].K
f:op	7AZW
f:open	=4YV
f:opzeggen	a?b<
f:opzegtermijn	RKh7
f:or	[T<H
f:ore	?HHc
f:otherwise	^K^:
f:otra	D8_L
f:otro	X5UO
f:ou	@X=[
f:out	S?aG
f:over	5JRZ
f:overeenkomst	L>P_
f:owner	7RM]
f:paga	@[6R
f:pagamento	a]<B
f:pagan	?EJ_
f:pago	?Q7_
f:paid	H09v
f:paiement	LaL?
f:para	NC7b
f:park	AO=a
f:part	W2UN
f:partir	:0Pe
f:pas	K]Y<
f:pass	?;@g
f:passé	NL7a
f:pay	;<Mf
f:payable	B@VV
f:payment	]D?R
f:pec	Cag5
f:per	9=U]
f:period	?>_N
f:periodo	89k:
f:período	LKc>
f:peut	BG7j
f:più	*a=S
f:place	@]<O
f:plan	<?Id
f:plazo	K_6O
f:please	>D]L
f:poi	A_:N
f:polizza	BN:a
f:por	E9WW
f:possible	D?=h
f:pouvez	HBGb
f:preavviso	S?XI
f:precio	7>Bn
f:presente	-YQP
f:prezzo	R;DY
f:price	@DYV
f:prij	;GaG
f:prima	5W@^
f:primero	J;TW
f:prix	^Ca;
f:prorroga	C<_K
f:prueba	Q@7e
f:próxima	]>=N
f:puede	;5Od
f:put	<GCj
f:può	PZ?K
f:qr	:[8S
f:quand	>A@m
f:quando	UCa>
f:que	FDeD
f:queda	FZ;T
f:quedamo	dKL=
f:quello	EG=j
f:questo	]Qb7
f:qui	8>Jh
f:r	FX@R
f:rata	?5Eh
f:recesso	I>Dd
f:rechnung	GJ>a
f:reclami	?GQ[
f:recommandé	RG>W
f:reconduit	QCd;
f:refundable	?ESY
f:remain	QcT9
f:remise	P>DZ
f:renew	:B@k
f:renewal	PO=V
f:rent	aPZ=
f:rental	F@Bj
f:reply	;DSU
f:resta	==>q
f:reste	H@h=
f:return	N?TW
f:review	FJKa
f:revisión	X<DP
f:ricevimento	5HU^
f:ricorso	Eg[4
f:rien	<E_L
f:rinnovo	aIh.
f:rispondiamo	@LWS
f:roll	JHf:
f:rule	bCT<
f:résiliation	T9_H
f:s	WF:Y
f:saludo	@GGf
f:saluti	Y1TJ
f:same	KDn2
f:sans	IP:a
f:scadenza	:9TR
f:schriftelijk	6<^R
f:schriftlich	@ZRI
f:sconto	7>8s
f:se	3hJK
f:seguro	F=1p
f:sein	;<<q
f:senza	BV?W
f:service	VbU9
f:servicio	XaW:
f:si	8KTV
f:sich	GKaG
f:sie	,NGb
f:sigue	a?EQ
f:sin	FC5l
f:sind	XJd7
f:sinistro	KJ:e
f:sinon	[]>>
f:so	9-Bo
f:son	AFbE
f:sono	]W;C
f:sont	aREE
f:sous	<CWX
f:spese	FrE.
f:sportello	C?WR
f:spätesten	<ORS
f:staat	OW8Q
f:stand	YR@K
f:stato	P@[F
f:steht	cWI:
f:stilzwijgend	K?aD
f:stop	<[AR
f:sua	D9Cm
f:successivo	JaCE
f:sul	FD6n
f:suo	L=<m
f:sus	W<:P
f:suspendue	DbCE
f:t	9AWU
f:tacite	bLX9
f:tacitement	QFa=
f:take	JR:X
f:tale	NgL8
f:tard	6EZP
f:tarjeta	HCbE
f:te	VI:[
f:team	BW<a
f:tell	EBeA
f:tempo	<@Bj
f:ten	E@XQ
f:tenzij	@HdA
f:term	HAbE
f:terme	F:TQ
f:termine	=aSD
f:tevoren	<GPZ
f:textform	8B]Z
f:than	=[GQ
f:thank	LH>^
f:then	?^a8
f:there	A=:t
f:thing	IDJa
f:ti	1X0a
f:tiene	E3Id
f:tient	K?Gf
f:time	5QWP
f:to	;FP]
f:tomador	H>Ka
f:tout	R@VO
f:toute	IN;^
f:tutti	?CIc
f:u	QI=]
f:uhr	a36]
f:uit	SeD<
f:uiterlijk	/?Qd
f:um	]Eg6
f:una	<6X[
f:und	4N0m
f:une	B?Q]
f:unit	CB:n
f:unles	JIi8
f:unpaid	OcQ<
f:uns	Y;OP
f:us	F<gC
f:uur	Ba=K
f:va	^T=H
f:van	C@Q[
f:vanaf	:M8o
f:vanno	9FR_
f:verder	Z>aB
f:verlengd	9@Nd
f:verschuldigd	LBMa
f:vertrag	WaS:
f:vez	I8Ci
f:vi	IR@]
f:via	3<-|
f:viene	7G?p
f:vol	A=P]
f:volta	LcI>
f:von	>K^K
f:voor	LJeB
f:vooraf	@aJP
f:voorwaarden	A:O[
f:vor	W<NR
f:vos	RQe3
f:votre	]<9Z
f:vous	:X[I
f:vriendelijke	@BGf
f:wait	Q@B]
f:we	>PXN
f:we'll	V>VJ
f:we've	aDi4
f:weer	YV?L
f:weiter	aCa;
f:wenn	>?YX
f:werden	P4N]
f:weten	@;WS
f:when	JEHa
f:which	=UVL
f:who	DS<_
f:wie	Y[:S
f:wieder	fFC<
f:will	;fEN
f:with	LL+f
f:within	B7Ld
f:worden	EG9e
f:wordt	;YOW
f:would	HN9a
f:wurde	D;Fj
f:y	5ag8
f:ya	9>Jl
f:year	BEcB
f:you	DJeD
f:you're	eI[9
f:ze	B<aL
f:zelf	9L?f
f:zijn	J3SW
f:zit	aCc9
f:zugang	U8Ha
f:{x}	KDaI
f:è	YST@
f:été	EFAa
f:être	G@Fb
f:über	;RJW
ff:! !	^;DP
ff:# %	S8HZ
ff:# .	@Z@U
ff:# a	>E]L
ff:# eur	/ea;
ff:# euro	KaKE
ff:# h	4M7m
ff:# il	]L>L
ff:# incassokosten	MaM@
ff:# to	MHDa
ff:# uhr	a>6T
ff:# y	?He?
ff:# {x}	_<2O
ff:# ¤	UR@Q
ff:% p	75XN
ff:: .	5H8l
ff:: il	d99L
ff:: le	C5Pi
ff:: {x}	ICt/
ff:; in	G?VZ
ff:; la	QS=U
ff:a #	2ZIT
ff:a .	73XO
ff:a las	6d8I
ff:a los	<<Oe
ff:a partir	D:VU
ff:a su	RX9Q
ff:a {x}	<a4Q
ff:a ¤	?[CN
ff:ab {x}	8=ZV
ff:after that	PaT>
ff:after {x}	98Mf
ff:al {x}	X+LY
ff:alle #	W?0g
ff:am {x}	[;AW
ff:an .	BMAa
ff:and is	GDAh
ff:and the	LY<N
ff:ante del	G7Wa
ff:any time	>XGT
ff:at any	9WGY
ff:au plus	>>@k
ff:au {x}	1Z9Y
ff:avant le	A9Jf
ff:be return	T@VR
ff:before {x}	KI@d
ff:bent u	[X=I
ff:betaalt u	IdL@
ff:betalen .	I?Gc
ff:bij de	@XHV
ff:binnen {x}	>?WZ
ff:bis #	GC8n
ff:bonne année	FAFc
ff:cada {x}	a=IN
ff:chiuso il	EKHa
ff:con la	S8ZT
ff:con {x}	=5[Y
ff:contrat est	F@?h
ff:contratto si	LT^?
ff:cordiali saluti	;DaR
ff:dal ricevimento	5HU^
ff:dan bent	_aL7
ff:dan {x}	I>Hg
ff:dans les	AcBG
ff:date .	J/Gs
ff:date :	AmGH
ff:days .	?KWT
ff:de antelación	BDEb
ff:de dag	>SB^
ff:de eerste	A:Mf
ff:de las	R9]I
ff:de los	h@NB
ff:de usted	aaH9
ff:de votre	_D^:
ff:de {x}	C2=o
ff:del contrato	I8Aj
ff:del {x}	3DEj
ff:der bescheid	BI=f
ff:di {x}	I8XR
ff:direct debit	MlL<
ff:distinti saluti	X@HR
ff:doet u	aXX<
ff:du code	JaJB
ff:du {x}	2Z6X
ff:durante {x}	8F[X
ff:e il	Tb?K
ff:e le	KB=a
ff:el plazo	NaKA
ff:el {x}	cM9M
ff:en cour	b,@P
ff:en la	S57f
ff:en {x}	RT1S
ff:ende der	6>cL
ff:er nicht	CEaH
ff:ese día	ICf<
ff:est à	E:Hb
ff:fees are	=LKf
ff:finish on	SH<^
ff:fino al	^;LL
ff:for a	@WOM
ff:for up	HACe
ff:for you	[C_=
ff:frai de	ElE8
ff:freundlichen grüßen	AEGg
ff:h .	JDJa
ff:have to	:?O]
ff:het eerste	b_B<
ff:if the	VC9]
ff:if we	S@VL
ff:if you	FS,c
ff:il #	d?5W
ff:il canone	U@9^
ff:il contratto	HYd7
ff:il se	IEm4
ff:il {x}	D7aS
ff:in de	c54_
ff:in der	:^TI
ff:in the	QS@P
ff:in your	=IO^
ff:in {x}	X/NV
ff:is niet	=]TQ
ff:is not	X@XH
ff:is op	?_@H
ff:je in	_LU@
ff:jeweil {x}	ZJf5
ff:jusqu'au {x}	j.L@
ff:klachten over	>@ZU
ff:krijgt u	NM<a
ff:kunt u	P<US
ff:l'avance .	Ma]<
ff:la compagnia	QW?U
ff:la consommation	JIEa
ff:la fianza	IDAa
ff:la junta	F=ZO
ff:la polizza	BN:a
ff:la résiliation	N:YP
ff:las #	<V9W
ff:las part	F=WR
ff:last {x}	KEFb
ff:le contrat	EO:b
ff:le service	L^Z=
ff:le {x}	C*Ob
ff:les {x}	DbNC
ff:lieu le	GB=i
ff:los {x}	Q]<G
ff:m .	><YW
ff:melden .	BbW=
ff:met een	S@=_
ff:met vriendelijke	@BGf
ff:met {x}	@Sg<
ff:mit der	>BCj
ff:mit freundlichen	AEGg
ff:must be	U^X=
ff:nach der	>9En
ff:nada .	H?MY
ff:nicht .	dWM9
ff:nicht mehr	CI?i
ff:nicht von	KACb
ff:niet ?	EJ6k
ff:niet op	?5Bo
ff:no hacerlo	?LVR
ff:non deve	I8Kc
ff:non può	^O@L
ff:not for	JJc@
ff:nous vous	3=Lk
ff:ohne kündigung	eGS5
ff:on a	=@?o
ff:on the	>fBB
ff:on {x}	KNcB
ff:op elk	_LT@
ff:op {x}	="kG
ff:opzeggen kan	@JOY
ff:ou par	O@EZ
ff:par lettre	CFaD
ff:par tacite	WLZ@
ff:para que	BCBh
ff:pas de	=a:V
ff:pendant {x}	JCJa
ff:per il	Yc;=
ff:per iscritto	D@Be
ff:per maand	@W]G
ff:plus tard	:L@f
ff:por escrito	B:eC
ff:por otro	GKaA
ff:pour vous	ZV;O
ff:pour {x}	]7XF
ff:prima .	>ZIN
ff:può essere	@FQa
ff:que no	DB@k
ff:que vous	GAf=
ff:roll on	LJb>
ff:salvo que	I[a7
ff:se la	G<Ch
ff:se non	=[RL
ff:se prorroga	C<_K
ff:se termine	A:UP
ff:seguro de	K@=d
ff:si la	EC<i
ff:si no	Da:O
ff:sie nicht	JM6b
ff:sie sich	CEGe
ff:sie uns	G?>k
ff:sous {x}	=EQ_
ff:tacite reconduction	WLZ@
ff:tale termine	NgL8
ff:tell us	JGc?
ff:termina el	a>HI
ff:termine le	A:UP
ff:than {x}	D]?L
ff:thank you	LH?]
ff:that you	HH>h
ff:the agreement	HCEc
ff:the box	M@@h
ff:the last	@EEh
ff:the next	@DTT
ff:there is	JIFa
ff:to pay	AGJe
ff:to the	J>TS
ff:to us	CLIc
ff:to {x}	T6MV
ff:to ¤	KG:i
ff:tot {x}	bG1I
ff:u het	@>La
ff:uiterlijk {x}	8AFf
ff:until {x}	VD=S
ff:up to	?Q6a
ff:van tevoren	?J@f
ff:van ¤	TIb>
ff:verlängert sich	JXc8
ff:vom {x}	6=Bv
ff:voor de	G7Dh
ff:voor {x}	aP@I
ff:vous avez	7?4r
ff:vous n'avez	CLaD
ff:vous pouvez	HBGb
ff:vriendelijke groet	@BGf
ff:we have	[E=W
ff:we may	VT?M
ff:we will	KkI;
ff:will be	L?MZ
ff:wir {x}	B>Bj
ff:wird der	EBHa
ff:wird die	KT?U
ff:with a	MKEa
ff:with the	:F=m
ff:within #	:GR]
ff:within {x}	N@KZ
ff:y el	@?:j
ff:y la	HgP6
ff:you .	BHaF
ff:you may	U;MU
ff:you pay	GB;k
ff:you tell	LKd=
ff:zum {x}	IHGa
ff:{x} #	2Q>c
ff:{x} .	U<Fa
ff:{x} :	K^Z@
ff:{x} ;	^S.N
ff:{x} a	;9]S
ff:{x} al	>8<u
ff:{x} and	FVb@
ff:{x} aprè	AT@a
ff:{x} auf	;>Am
ff:{x} avant	=>fB
ff:{x} bis	?W>T
ff:{x} dalla	Zab4
ff:{x} de	3FNb
ff:{x} di	O=aE
ff:{x} e	<<ZW
ff:{x} en	@MBd
ff:{x} et	Caa6
ff:{x} in	VO8W
ff:{x} na	>W;a
ff:{x} no	G^;I
ff:{x} of	S;D^
ff:{x} opzegtermijn	KLi8
ff:{x} per	:=Od
ff:{x} pour	J=aJ
ff:{x} prima	8W>a
ff:{x} si	S=PS
ff:{x} van	>G7m
ff:{x} voor	<?cJ
ff:{x} vooraf	BaKN
ff:{x} vor	;8Nb
ff:{x} vorher	>aMD
ff:{x} y	110~
ff:{x} zum	GZ[=
ff:{x} à	44aY
ff:¤ .	@I8d
ff:à #	79>s
ff:à défaut	ZnL+
ff:à l'avance	L[_:
ff:à la	>U7_
form:false false false	"MUh
form:false false true	*4Xq
form:false ours	,ESn
form:false true false	aJ6R
form:false true true	H<La
form:true false false	H;6h
form:true false true	~94(
form:true ours	~4+8
form:true theirs	TG1Z
form:true true false	Y6"]
form:true true true	~D5)
ka:after	:[HS
ka:amount	3k,G
ka:apply	1/Sf
ka:before	d8AS
ka:bill	>p9<
ka:by	;]l6
ka:can	-N?g
ka:closed	P3aG
ka:contract	RZX=
ka:cut	OW6O
ka:dated	NbO>
ka:day	?[FO
ka:debit	Ya9J
ka:deliver	&Z5]
ka:discount	K&Az
ka:dunning	4ZTQ
ka:ends	n5k(
ka:free	JB4g
ka:from	4b;Q
ka:goeson	=5~1
ka:guarantee	GO.g
ka:if	:>dQ
ka:instalment	P1aK
ka:insurance	]1<a
ka:itself	;Bv7
ka:leave	9P^Q
ka:money	0BNe
ka:month	%-Nz
ka:must	O?TW
ka:new	@,5u
ka:not	;PTY
ka:notice	WC>T
ka:owed	=a4R
ka:paid	6&Tk
ka:pay	?~)0
ka:period	oHc&
ka:permit	fDW8
ka:please	eJ9C
ka:premium	;,<w
ka:price	@S9a
ka:received	5_PI
ka:refund	I.2w
ka:renew	G>}1
ka:send	KJ8a
ka:starts	4WcC
ka:subscri	XS.U
ka:thanks	SY=J
ka:trial	7;_M
ka:valid	FDdD
ka:visit	>P5b
ka:want	Y;SF
ka:we	N[>P
ka:within	W4PU
ka:year	RBaC
kaa:after bill	JpK0
kaa:after dated	MdN:
kaa:after deliver	A4Gn
kaa:after ends	G1Hq
kaa:after goeson	ILk5
kaa:after year	CGKd
kaa:already ends	cBOE
kaa:already not	_;?K
kaa:already you	[P?M
kaa:before already	iJP=
kaa:before cancel	mNK4
kaa:before contract	fMK=
kaa:before ends	lGA<
kaa:before if	cH;B
kaa:before new	4Ha_
kaa:before not	B=@d
kaa:before period	eLG;
kaa:before price	?LK_
kaa:before renew	ZH;V
kaa:before tell	a@GB
kaa:before you	Q5LX
kaa:by notice	<MYR
kaa:by you	8iW9
kaa:can cancel	=HUW
kaa:can not	:GDk
kaa:can you	GCBg
kaa:cancel goeson	lNK4
kaa:cancel lateby	?^IK
kaa:cancel not	AEMb
kaa:cancel notice	?JaH
kaa:cancel tell	9JS]
kaa:contract if	K??a
kaa:dated bill	Eu@*
kaa:dated ends	fKG=
kaa:debit you	@AKb
kaa:ends by	6LVb
kaa:ends if	FFaH
kaa:ends not	[?NN
kaa:ends period	gYC8
kaa:ends renew	cYM8
kaa:ends rent	cLG?
kaa:ends year	aH[;
kaa:ends you	c,GR
kaa:from owed	J^=F
kaa:from we	6C9s
kaa:from you	LP@U
kaa:goeson you	>AGf
kaa:if goeson	9JaX
kaa:if lateby	TKa=
kaa:if not	>>]R
kaa:if renew	K>u2
kaa:if tell	7CXV
kaa:if we	RX>L
kaa:if you	M6^M
kaa:itself renew	JAm5
kaa:lateby before	6DBl
kaa:lateby cancel	SE@U
kaa:lateby tell	:KYP
kaa:money year	BF?g
kaa:not before	'HQh
kaa:not by	U>VN
kaa:not cancel	2PaH
kaa:not goeson	@Ko2
kaa:not if	<GOd
kaa:not paid	?FEg
kaa:not pay	T]:F
kaa:not refund	QG=Z
kaa:not renew	3HYe
kaa:not tell	/CaN
kaa:not you	a^G9
kaa:notice tell	<APf
kaa:notice you	gIF<
kaa:pay rent	=^LM
kaa:pay you	;TEU
kaa:period if	YLa=
kaa:price money	L@@_
kaa:renew contract	AMCb
kaa:renew itself	GFk<
kaa:renew unless	BLaF
kaa:renew year	WLk/
kaa:rent before	:L?j
kaa:rent by	PLa?
kaa:tell cancel	_KT?
kaa:tell not	KD=]
kaa:tell notice	OC<a
kaa:tell pay	9RF]
kaa:tell we	8I;k
kaa:unless cancel	+IMk
kaa:unless tell	;JLb
kaa:want you	0D[U
kaa:we by	HfM=
kaa:we can	LX?O
kaa:we contract	SF?^
kaa:we tell	8SO[
kaa:within you	c@QA
kaa:year ends	ZKa<
kaa:you already	6CYZ
kaa:you before	/BU[
kaa:you bill	;_IH
kaa:you can	7UGa
kaa:you cancel	89cK
kaa:you dated	KG@]
kaa:you deliver	LaMB
kaa:you ends	^,c;
kaa:you form	?Z]@
kaa:you from	:H>d
kaa:you if	::Gm
kaa:you insurance	b=8U
kaa:you not	R2TQ
kaa:you pay	Ig>@
kaa:you premium	V@;[
kaa:you received	E@Pa
kaa:you renew	8KXY
kaa:you tell	>D;g
kaa:you we	X8CT
kb:after	7T6e
kb:already	K1;l
kb:amount	,i>F
kb:apply	A?If
kb:before	D;La
kb:bill	G~#(
kb:by	FN4d
kb:can	636~
kb:cancel	|;%?
kb:closed	?aOJ
kb:contract	G;|5
kb:cut	?K0g
kb:dated	?NfC
kb:day	V0.c
kb:debit	>RPO
kb:deliver	O&1z
kb:discount	:m,C
kb:dunning	UD=Y
kb:form	T'k<
kb:free	*4Jp
kb:from	BO<a
kb:goeson	[57a
kb:guarantee	:.*~
kb:if	bD?O
kb:instalment	ID&m
kb:insurance	G+dK
kb:itself	^C1X
kb:leave	V'DW
kb:money	>[KM
kb:month	TM-T
kb:must	e1:U
kb:not	nJ9B
kb:notice	l,"I
kb:offer	8*aN
kb:owed	;_)V
kb:paid	:b<K
kb:pay	0~."
kb:permit	N0XS
kb:please	Ov1;
kb:premium	=^BQ
kb:price	"GIv
kb:received	Ka7P
kb:refund	GJ4a
kb:renew	eD"_
kb:rent	b,b>
kb:send	O/Bg
kb:starts	..eP
kb:subscri	H>aK
kb:tell	v05J
kb:thanks	LZ)V
kb:trial	77l:
kb:unless	{S.+
kb:valid	42kE
kb:want	s@>6
kb:we	]G?S
kb:week	F<aT
kb:within	4i5U
kb:year	fHHC
kbb:after by	@FNf
kbb:after ends	@GGg
kbb:after lateby	.T8k
kbb:after we	KDJa
kbb:after you	-VTU
kbb:already renew	cM>L
kbb:already you	N:Ca
kbb:amount money	?fU<
kbb:amount within	EjF8
kbb:apply tell	eFIG
kbb:apply you	:W[O
kbb:before ends	"D7~
kbb:before not	]H=J
kbb:before period	RJ9Z
kbb:before you	;:Lf
kbb:bill money	=cDH
kbb:bill pay	ItE,
kbb:bill tell	X;KS
kbb:bill within	;TBV
kbb:bill you	:_:M
kbb:by already	OD=[
kbb:by not	JV@X
kbb:by notice	gJ=>
kbb:by renew	SJ@Y
kbb:by we	6;UZ
kbb:by you	C98n
kbb:can by	JAIf
kbb:can cancel	HCAa
kbb:can cut	D=Cj
kbb:can from	5IGj
kbb:can if	PH@W
kbb:can not	=@Hh
kbb:can renew	8HLg
kbb:can tell	X9GO
kbb:can we	=CDj
kbb:can within	F/Fu
kbb:can you	S+6f
kbb:cancel can	eKI<
kbb:cancel contract	4I7r
kbb:cancel lateby	aI?K
kbb:cancel must	fFH=
kbb:cancel notice	ID8^
kbb:cancel renew	<KBi
kbb:cancel tell	oZC)
kbb:cancel you	bS>C
kbb:contract by	W?9U
kbb:contract if	Z>?U
kbb:contract renew	?N4l
kbb:contract you	B7;l
kbb:cut can	DJDc
kbb:dated you	:6UY
kbb:debit money	FPc@
kbb:debit we	HEAh
kbb:deliver within	V:HX
kbb:ends contract	R?5a
kbb:ends goeson	aJ=M
kbb:ends if	ZI:Q
kbb:ends renew	BMBg
kbb:ends tell	U[?G
kbb:ends we	B@Kf
kbb:ends you	G.XY
kbb:from contract	BL<h
kbb:from ends	MI@a
kbb:from you	bL3E
kbb:goeson before	aI5O
kbb:goeson by	PG>Z
kbb:goeson if	jL[/
kbb:goeson period	]L?K
kbb:goeson you	]F<I
kbb:if bill	8O=a
kbb:if by	@]>K
kbb:if cancel	8BBk
kbb:if contract	PX_>
kbb:if goeson	aHNB
kbb:if not	mQH6
kbb:if owed	GT?T
kbb:if renew	vE/?
kbb:if rent	TJa@
kbb:if tell	?<X^
kbb:if want	I@=]
kbb:if we	OZ<K
kbb:if you	f59U
kbb:insurance you	>HdG
kbb:itself if	dON=
kbb:itself period	aK7P
kbb:itself renew	]U/I
kbb:itself unless	bOM<
kbb:lateby before	1LDk
kbb:lateby cancel	b?CC
kbb:lateby you	Q3ZK
kbb:leave you	IJ@^
kbb:money pay	HlH4
kbb:money rent	V;Jb
kbb:money within	KtI,
kbb:money you	9HfE
kbb:month you	<J@h
kbb:must by	=OEa
kbb:must tell	k5=D
kbb:must we	a?;O
kbb:must within	AFDb
kbb:new rent	9H:q
kbb:new starts	?FXQ
kbb:new we	JD<]
kbb:new you	>J<m
kbb:not before	-D?z
kbb:not can	R7<Z
kbb:not cancel	l:=E
kbb:not if	N2_F
kbb:not lateby	c;<K
kbb:not new	@KAi
kbb:not paid	EaID
kbb:not pay	7nB9
kbb:not received	=^>L
kbb:not refund	D>Le
kbb:not renew	eCB@
kbb:not send	;;Kn
kbb:not tell	U@6U
kbb:not want	lBB:
kbb:not we	bUB?
kbb:not within	6JE_
kbb:notice rent	aON?
kbb:owed after	IeG>
kbb:owed if	<[JO
kbb:owed you	HO?W
kbb:paid within	MgN8
kbb:pay bill	Bd>@
kbb:pay by	Bh<;
kbb:pay can	GEJc
kbb:pay lateby	?ZAM
kbb:pay owed	@RIR
kbb:pay we	>WHO
kbb:pay within	A}A+
kbb:pay you	;r97
kbb:period if	dJ>B
kbb:period not	gOL:
kbb:period unless	fKI;
kbb:please pay	LlK4
kbb:please within	DjD:
kbb:please you	^YE>
kbb:price you	<T7i
kbb:received you	9g<D
kbb:renew before	XL9V
kbb:renew by	XI@Q
kbb:renew can	"IJ~
kbb:renew cancel	aMLB
kbb:renew from	;QK_
kbb:renew if	rI=4
kbb:renew itself	_D&Z
kbb:renew not	iEF<
kbb:renew period	]H<N
kbb:renew tell	lG>7
kbb:renew unless	yD>)
kbb:renew visit	cML>
kbb:renew year	dYF>
kbb:rent before	P^j0
kbb:rent by	UG:V
kbb:rent if	aL5O
kbb:rent money	aGGC
kbb:send we	Q=:b
kbb:send within	:.Fz
kbb:send you	>6Dp
kbb:subscri ends	SL@U
kbb:subscri not	gHI?
kbb:tell before	ZG9N
kbb:tell by	5<YX
kbb:tell cancel	GW5Z
kbb:tell lateby	Q?DZ
kbb:tell not	d@GC
kbb:tell we	R<0a
kbb:tell within	=?>f
kbb:thanks you	Ka=E
kbb:unless cancel	iWC0
kbb:unless tell	eKH<
kbb:unless you	qC?1
kbb:visit you	9=Hm
kbb:want goeson	8JFk
kbb:want not	aEFD
kbb:want renew	aJMC
kbb:want we	nG<2
kbb:want you	ZW1G
kbb:we after	B?Ao
kbb:we amount	><Dk
kbb:we before	9DSX
kbb:we by	FR?W
kbb:we can	8>Ir
kbb:we debit	7R_H
kbb:we from	YJ?N
kbb:we goeson	5H9q
kbb:we if	GCId
kbb:we must	kAD9
kbb:we not	P9@_
kbb:we please	bfB2
kbb:we send	OU?N
kbb:we tell	iEA@
kbb:we within	/8?u
kbb:we you	3j7S
kbb:within lateby	<R?W
kbb:within you	W9XH
kbb:year goeson	cLI?
kbb:year if	gK>@
kbb:year tell	gHD;
kbb:year we	N<<a
kbb:year you	@;4q
kbb:you after	O63m
kbb:you already	JC?a
kbb:you amount	JbJ>
kbb:you apply	F:T_
kbb:you before	H6eF
kbb:you bill	?gAB
kbb:you by	C?=n
kbb:you can	7.9|
kbb:you cancel	fJ2B
kbb:you contract	<Ap>
kbb:you cut	<8=t
kbb:you dated	P_4J
kbb:you debit	>6aT
kbb:you discount	?:7o
kbb:you ends	FE,k
kbb:you form	?Fs-
kbb:you from	O:?a
kbb:you goeson	S>MT
kbb:you guarantee	A=N^
kbb:you if	6XNT
kbb:you instalment	AU=W
kbb:you itself	:@ZU
kbb:you leave	c;CF
kbb:you money	@TFV
kbb:you must	Ua3I
kbb:you new	P>,a
kbb:you not	a6:X
kbb:you offer	B=M[
kbb:you owed	KO4^
kbb:you pay	>QAX
kbb:you period	E9aQ
kbb:you permit	:CT]
kbb:you please	IV=R
kbb:you premium	?X>R
kbb:you received	<>Qc
kbb:you refund	T9Ea
kbb:you renew	P:*]
kbb:you rent	->Nk
kbb:you send	X4BW
kbb:you starts	?CId
kbb:you subscri	D:aT
kbb:you tell	E,Fg
kbb:you trial	@@^H
kbb:you valid	IKaA
kbb:you visit	>PRQ
kbb:you want	t;S*
kbb:you we	V7bC
kbb:you within	7L5a
kbb:you year	_GW@
kf:after	VaR=
kf:already	>XQO
kf:amount	=99r
kf:apply	W]T=
kf:before	8T^K
kf:bill	@%Yh
kf:by	IABb
kf:can	JV=W
kf:cancel	J<XR
kf:closed	9"Mj
kf:cut	IgP<
kf:day	21a]
kf:debit	W4Oa
kf:discount	50:{
kf:dunning	JhB>
kf:ends	K;q8
kf:form	XZ>F
kf:free	@SKR
kf:from	)JRb
kf:goeson	[Oo,
kf:guarantee	YP*S
kf:if	1^LU
kf:insurance	AU<]
kf:itself	]1r-
kf:lateby	9Yb@
kf:leave	4IkD
kf:new	W/IX
kf:notice	K4l=
kf:offer	W/(l
kf:owed	?e@G
kf:paid	O/Kk
kf:pay	9aQG
kf:period	:?t6
kf:premium	aZ.M
kf:price	?HaQ
kf:received	/?Xb
kf:renew	P:k=
kf:rent	S>bE
kf:send	aKHJ
kf:subscri	2IHb
kf:tell	Gab9
kf:trial	>FdA
kf:unless	bXl%
kf:valid	MB.i
kf:visit	Y<+j
kf:want	L<QW
kf:week	AGAh
kf:within	;RXM
kk: {D} 	N4SV
kk: {D} after	F:8q
kk: {D} already	?9/u
kk: {D} by	??QU
kk: {D} from you	BL>^
kk: {D} guarantee	JC@f
kk: {D} not	E@5m
kk: {D} we	@E:j
kk: {D} you	7)dE
kk:after you {D} 	G];M
kk:after {D} 	E<8p
kk:already {D} 	KCDg
kk:bill {D} 	a31P
kk:by renew {D} you cancel	FNGa
kk:by {D} 	?"6~
kk:can lateby {D} cancel	aMM@
kk:can within {D} 	J?Jf
kk:can you {D} 	<B>q
kk:can {D} 	DGEe
kk:contract renew {D} 	:J5s
kk:contract {D} 	CEbB
kk:ends {D} 	Afb2
kk:goeson before {D} 	HK;f
kk:guarantee {D} 	A?,t
kk:if not {D} 	8JBk
kk:if not {D} before cancel	aOOB
kk:if renew {D} 	aI6M
kk:if renew {D} if not	>M<i
kk:if you {D} 	[>]>
kk:if {D} 	Q.:g
kk:insurance {D} 	B;aD
kk:lateby {D} 	.UTJ
kk:must within {D} 	J8Kj
kk:must {D} 	F@Dj
kk:new {D} 	DB<h
kk:not cancel {D} before	iNJ5
kk:not lateby {D} before ends	aOJA
kk:not {D} 	08:r
kk:notice {D} 	r414
kk:owed within {D} bill dated	LcL>
kk:pay by {D} 	LmJ3
kk:pay within {D} 	G~D"
kk:pay within {D} after bill	NjM6
kk:pay within {D} pay	NcN=
kk:pay {D} 	:x3.
kk:renew itself {D} 	8D:o
kk:renew {D} 	?G9i
kk:renew {D} if not	@LBd
kk:rent {D} 	5EXS
kk:send within {D} 	K@Ma
kk:tell not {D} before ends	aNMA
kk:tell within {D} 	8&@|
kk:tell {D} 	0B<w
kk:we after {D} 	HCHe
kk:we by {D} 	H>Ih
kk:we tell {D} 	sEA1
kk:we within {D} 	?*Gz
kk:we within {D} bill dated	K:Ng
kk:we you {D} 	=6;x
kk:we {D} 	1;WX
kk:within {D} 	@I;a
kk:you contract {D} 	GJg9
kk:you goeson {D} 	HHaB
kk:you guarantee {D} 	LJ>e
kk:you lateby {D} 	R<;W
kk:you not {D} 	8I@j
kk:you owed {D} 	CA=k
kk:you subscri {D} 	EIg:
kk:you {D} 	bHHE
kk:you {D} from you	IaBD
kk:you {D} you	D;7s
km:	G?Ge
km:after	8]?T
km:after bill	JpK0
km:after dated	MdN:
km:after deliver	A4Gn
km:after ends	G1Hq
km:after not	XSX@
km:before	t6/H
km:before already	pMK0
km:before cancel	mNK4
km:before ends	{E<-
km:before ends cancel	aMJ>
km:before ends you	gLK8
km:before if	dH=@
km:before not	FD?^
km:before period	bMK=
km:before tell	eA8@
km:before you	Z65S
km:before you dated	@EJc
km:before you ends	pHE/
km:bill	9H>a
km:by	6To3
km:can	=:4v
km:cancel	W34W
km:closed	7:cH
km:cut	B:Di
km:dated	UpG-
km:debit	?a?J
km:deliver	16>r
km:discount	C-Cw
km:dunning	C?ZO
km:ends	T9n5
km:from	/g8M
km:from day	HFCa
km:from owed	J^=F
km:from received	JcC?
km:from you	8J4f
km:goeson	#=ZZ
km:guarantee	?72z
km:if	4?^V
km:if not	+GX[
km:if not before	?MCd
km:if not lateby	BMEb
km:if renew	TJr*
km:if renew itself	MMh8
km:instalment	<Be@
km:insurance	<GRW
km:itself	*8aP
km:itself renew	:CcF
km:lateby	X6KN
km:leave	1/Va
km:money	7/^W
km:month	-?<y
km:must	H5[]
km:new	3:2z
km:not	6[=Y
km:not cancel	<S;a
km:not pay	Ac<C
km:not tell	:JFi
km:not you	Db@E
km:notice	_7.T
km:notice before	=JKd
km:notice tell	AC=e
km:notice you	iJH9
km:owed	2T0_
km:pay	-y44
km:permit	CFaF
km:please	_XC?
km:premium	>?>l
km:price	8A/v
km:price money	AGCi
km:received	DaY?
km:renew	'9bQ
km:rent	.7aU
km:send	3@6o
km:starts	BX_?
km:subscri	@FCj
km:tell	nO+A
km:tell we	?>El
km:tell you	<MWP
km:tell you deliver	NaOA
km:trial	7;_M
km:unless	2B'|
km:unless cancel	0K3v
km:unless cancel before	=N>h
km:unless tell	<K@j
km:visit	DFFd
km:want	eH?=
km:we	BF&q
km:we you	9ISW
km:within	5>;t
km:year	-OTU
km:you	?KBa
km:you bill	Dg;A
km:you cancel	?>Bp
km:you ends	Q@WK
km:you insurance	O?;f
km:you tell	D?Bh
km:you we	N:4c
kn:	I,Ua
kn:after	;P5e
kn:after lateby	/VBa
kn:after you	Aa/U
kn:already	D.+v
kn:already you	<=Gl
kn:amount within	FuF,
kn:apply	?0@q
kn:before	<2YW
kn:before you	8KZV
kn:bill	SQ%T
kn:bill pay within	KoJ0
kn:by	6S.f
kn:by after	FKFa
kn:by already	EJBd
kn:by renew	4K@t
kn:by you	AKAh
kn:can	F64l
kn:can by	JAIf
kn:can from	:JGf
kn:can within	H0Gs
kn:can you	W?:V
kn:can you by	F?Lg
kn:can you within	I;Mh
kn:cancel	w30<
kn:cancel lateby	cJD?
kn:cancel must	dFL>
kn:cancel notice	QG>U
kn:cancel tell	mKE5
kn:contract	05~"
kn:contract goeson	aH4F
kn:contract if renew	7L9q
kn:contract renew	3I2{
kn:contract renew itself	BNJa
kn:cut	T=?_
kn:day	?=Dk
kn:debit	0:XY
kn:deliver	X4>k
kn:discount	Im@6
kn:ends	<XaC
kn:ends by renew	?LDi
kn:ends if renew	BLEc
kn:form	L<i:
kn:free	=:PY
kn:from	)JKi
kn:from you	hD?<
kn:goeson	78:w
kn:goeson before	@J7k
kn:guarantee	<8"~
kn:if	6HBf
kn:if cancel	8BBk
kn:if goeson	9K4n
kn:if not	IQ<W
kn:if not lateby	]?HO
kn:if not within	9@Hh
kn:if renew	@F&q
kn:if tell	4HJn
kn:if you	j,X9
kn:instalment	<72y
kn:insurance	V5c<
kn:itself	#@2~
kn:itself period	CM:k
kn:itself renew	1I>q
kn:lateby cancel	b?CC
kn:lateby you	B8dB
kn:leave	a9@I
kn:money	=35x
kn:money within	LrJ.
kn:month	Z<<R
kn:must	aB5N
kn:must tell	mMM3
kn:must we	kIE<
kn:must within	AFDb
kn:new	IaBI
kn:not	a;"Y
kn:not cancel	iET7
kn:not goeson	?LVR
kn:not lateby	m;>A
kn:not renew	cJI?
kn:not we	cHIB
kn:not within	6JE_
kn:not you	G^=I
kn:notice	g+"K
kn:notice rent	aON?
kn:offer	B9aE
kn:owed	EX*[
kn:paid within	MgN8
kn:pay	,~0/
kn:pay amount within	MgM8
kn:pay by	De<>
kn:pay lateby	?ZAM
kn:pay within	BvA1
kn:period	*HQb
kn:permit	hEGA
kn:please	R]6H
kn:please pay within	MiL7
kn:please within	DjD:
kn:premium	;1Fm
kn:premium money	MGCb
kn:price	:@WQ
kn:received	F2Ic
kn:refund	]7?^
kn:renew	-A"~
kn:renew by	<KAk
kn:renew if not	dNM;
kn:renew itself	-D3z
kn:renew itself period	CM:k
kn:renew period	9K<m
kn:renew tell	kLL1
kn:renew unless	dNJ=
kn:rent	C1iK
kn:send	L77c
kn:send within	</Gx
kn:starts	6@eF
kn:subscri	E*s6
kn:tell	m/-K
kn:tell lateby	R@F]
kn:tell not	bGKA
kn:tell we	VB?Q
kn:tell we within	4,Fz
kn:tell within	=?>e
kn:tell you	aUZ=
kn:trial	?Aj6
kn:unless	W=>W
kn:unless cancel	hLF8
kn:unless tell	aNN@
kn:valid	,4o:
kn:visit	XIa@
kn:want	g81A
kn:we	U-5d
kn:we after	D@Bm
kn:we by	=TBV
kn:we goeson	GJ>b
kn:we please	aDIA
kn:we tell	l?<:
kn:we tell you	4XDZ
kn:we within	0:?r
kn:we you	"W-n
kn:we you lateby	R[8I
kn:we you within	MeM<
kn:within	1g5[
kn:within lateby	<R?W
kn:year	05aP
kn:you after	KGIa
kn:you already	0DBv
kn:you amount within	LcL<
kn:you before	I@i=
kn:you by	>7Es
kn:you can	BD@l
kn:you contract	K@m5
kn:you form	DHm3
kn:you goeson	;CUR
kn:you guarantee	HF5n
kn:you if	?YWE
kn:you lateby	LU0U
kn:you not	WB=V
kn:you owed	@;9r
kn:you pay lateby	@XBN
kn:you period	@?aI
kn:you received	5>Td
kn:you renew	M=0a
kn:you rent	9GTZ
kn:you subscri	@Es.
kn:you tell	I93a
kn:you want	_?9H
kn:you we	Q7XM
kn:you we tell	aKFA
kn:you within	<O;[
kp:after	O=G[
kp:amount	7d=L
kp:apply	%?Js
kp:before	#K;y
kp:bill	D[9V
kp:by	HEBa
kp:can	(;A|
kp:cancel	7E(x
kp:closed	HX@W
kp:confirm	k?V6
kp:contract	a=^;
kp:cut	*@Dp
kp:dated	3iGF
kp:day	+0a_
kp:deliver	DBFa
kp:discount	8KSa
kp:dunning	S'7n
kp:ends	T9;b
kp:form	S.Cd
kp:from	(JYa
kp:goeson	n4;K
kp:guarantee	;1Sg
kp:if	RG6a
kp:instalment	@[8V
kp:insurance	hK;G
kp:itself	x9&@
kp:lateby	:?<q
kp:leave	Q,MV
kp:money	4dLJ
kp:must	><2w
kp:new	]8<Z
kp:not	LT?X
kp:notice	"E;y
kp:offer	5-Th
kp:owed	*t5I
kp:paid	CbPE
kp:pay	1dCU
kp:please	CJ3h
kp:price	>TGZ
kp:refund	(BDp
kp:renew	a96U
kp:rent	J;K^
kp:send	VM@Q
kp:starts	T[d2
kp:subscri	a:TL
kp:tell	1UEb
kp:thanks	:CP_
kp:trial	H2o5
kp:unless	9Q=d
kp:valid	J@NY
kp:visit	fK6F
kp:want	3H4t
kp:we	DaMH
kp:week	M>*r
kp:within	8MOZ
last	ZRr%
n:#	Ta?G
n:%	:NQO
n:.	W]1F
n:;	;PCb
n:a	.aLP
n:aan	YE;a
n:abonnement	?J[J
n:about	:A>q
n:account	WE9]
n:after	>V/a
n:again	I9Bn
n:agreement	DHh9
n:al	KJ4a
n:alle	6;2x
n:almeno	_?;J
n:alor	=2dE
n:als	V69a
n:altri	/U+g
n:an	bEV=
n:and	'YYO
n:annuo	II5k
n:another	>I2p
n:antelación	iD?;
n:any	@JGg
n:aprè	=78u
n:are	?P3b
n:at	a<2U
n:au	ZN4M
n:auf	=Kh<
n:automatically	?NJe
n:automatisch	FK:f
n:automática	AMDc
n:avez	@S>X
n:aviso	a9=E
n:back	F>Cj
n:bail	BLcB
n:baja	_;4I
n:be	2N?e
n:bedrag	MgL9
n:been	DD8m
n:bei	C><l
n:bent	JD=i
n:bezwaar	N?Nb
n:bij	;;>s
n:bill	?MG^
n:binnen	-b.T
n:bis	T;5b
n:bitte	BT=Z
n:blijft	>A8m
n:blijven	EACj
n:brief	bHHD
n:by	X<:W
n:cada	:?Ak
n:can	GJDd
n:cancel	bLEB
n:carencia	GE;g
n:cette	McM<
n:che	;[NL
n:ci	QZ<I
n:client	JW>T
n:comptez	E<Al
n:con	f,GF
n:conclu	AJi8
n:congé	fF?=
n:conservé	DEBe
n:contrario	kMK4
n:contrat	<AaG
n:contrato	7DSX
n:contratto	;Cj?
n:d	EW4]
n:da	>P-i
n:daarna	6Z3a
n:dan	_K%Q
n:danach	1>.{
n:dann	JZ:O
n:dans	9W2Z
n:dat	PO5W
n:del	[7h8
n:demande	UC<T
n:den	;[AQ
n:dentro	7W4V
n:denuncia	N=Gf
n:deposito	HG?d
n:depui	@84u
n:der	9LXR
n:des	BG>e
n:despué	B@>j
n:deux	W:<b
n:deve	daL7
n:dice	aH:R
n:die	@NVR
n:disdetta	t:71
n:dispone	Fm@4
n:disposez	EaBF
n:donné	^B@N
n:door	8B5r
n:dopo	<18{
n:du	9S8]
n:dura	=9eC
n:duración	>@v+
n:durante	>>7s
n:durata	39n7
n:durée	*7r7
n:duurt	<Bm5
n:délai	PS5S
n:een	c1IM
n:eerste	@=YN
n:eine	O^Z?
n:einhaltung	gGK9
n:el	@X6Z
n:elke	@;8u
n:en	#W"q
n:entro	3^.T
n:er	U7KX
n:es	I6dE
n:est	W"YP
n:et	:Q5d
n:etwa	>HEj
n:euro	F;S^
n:every	>A5q
n:extend	8I>p
n:factura	<aKC
n:factuur	L5Kk
n:fall	b=@M
n:first	HG>d
n:for	69Se
n:frist	XK3P
n:from	hIC;
n:further	0_3W
n:für	F3aQ
n:garanti	LFAd
n:garantie	HA9m
n:garantía	HHAe
n:garanzia	HH>g
n:get	<HFh
n:gilt	Y=[?
n:give	L7>_
n:ha	9CXR
n:has	^>CT
n:hasta	EGIb
n:have	FP;a
n:heeft	7hY7
n:höchsten	>EBl
n:i	1T+c
n:ihre	A?Gl
n:il	aTW:
n:in	=@"{
n:innerhalb	6P?Y
n:innert	Cf>?
n:is	8IUY
n:ist	XeL7
n:it's	aC7H
n:jeweil	#CQh
n:jusqu'à	?ELd
n:kan	@A>n
n:kann	K?F[
n:keep	AIaA
n:klachten	L;Kf
n:komt	@D=g
n:krijgt	0E7s
n:kunt	>=Dj
n:können	L@Ld
n:kündigung	MF<Z
n:kündigungsfrist	e>4C
n:laat	K<Ca
n:last	;?3x
n:laufzeit	R6d<
n:least	a>>K
n:les	*X4_
n:less	iJJ9
n:like	5FaL
n:lo	fS;<
n:loopt	:EaL
n:looptijd	BGo2
n:los	4]%X
n:länger	:BGk
n:läuft	)EgD
n:maar	iJ^/
n:mail	b;<G
n:massimo	C@Ai
n:may	7KLi
n:me	kAB8
n:melden	D=Ih
n:meno	cMI?
n:met	M6EY
n:mindesten	H@Bc
n:minimum	>B_I
n:minsten	[<6Q
n:mit	Y0(W
n:moin	O95a
n:moment	>LK_
n:momento	5IDl
n:more	W:AY
n:muss	cEEA
n:must	H7?j
n:más	545|
n:máximo	ABAk
n:mínimo	WCa=
n:na	@:VV
n:nach	7a7Q
n:net	Al2:
n:nicht	iF<B
n:no	h30G
n:noch	:=4s
n:nog	.c*O
n:non	FX3Z
n:not	Z]@@
n:notice	i;7?
n:nous	aI9I
n:nuevo	GJEc
n:nur	<=_M
n:o	eEFE
n:oder	@_CI
n:of	@<bO
n:ogni	;H3s
n:om	@Y2W
n:on	)=%~
n:once	K>Ig
n:ons	Z=a;
n:ook	@D@i
n:op	;>U]
n:opzeggen	dA??
n:opzegtermijn	Q87V
n:otro	(C7|
n:ou	;<Cn
n:over	CP1f
n:overeenkomst	=JaH
n:pagamento	FkA5
n:paid	IcCB
n:par	[(<e
n:para	P<0i
n:parviendra	D>Ji
n:pas	RC?V
n:pasado	I@Ic
n:pay	JDIa
n:payable	DtD,
n:pec	oGA5
n:pendant	<7Bm
n:per	S)TS
n:period	>OH]
n:periodo	<DUS
n:più	=W.b
n:plan	@HFb
n:plazo	6Kl<
n:please	RrD,
n:plus	R48a
n:poi	6ICm
n:por	33Uc
n:pour	?6[V
n:preaviso	e?C?
n:preavviso	R@6Y
n:primero	HB@f
n:prorroga	IK;b
n:prorrogado	EMBc
n:préavi	w:*2
n:prévenir	5GEm
n:périod	9IN_
n:que	_/2T
n:queda	;E?n
n:raccomandata	hKI8
n:rate	VC@V
n:reclami	J?Fa
n:recommandée	aMH@
n:reconduction	;EBj
n:reconduit	GK:f
n:renew	?I9p
n:renouvelé	[M<P
n:renovado	?NDf
n:rent	BJ@j
n:renueva	>K;i
n:repart	?J6p
n:report	D=Kg
n:resta	EG=j
n:rinnova	9M;m
n:rinnovo	DI>b
n:roll	8K4p
n:régler	IhJ7
n:résiliation	oDA1
n:sagt	eLJ;
n:salvo	fLL:
n:sans	?SKW
n:sauf	cECD
n:schriftelijk	e7FM
n:se	'FKl
n:seit	FAAj
n:sera	6<5u
n:si	=6Nd
n:sich	/H4{
n:sie	ZG/S
n:sigue	BJ7k
n:sind	;V0Z
n:solito	C@Ff
n:somme	MaLA
n:sont	<XAS
n:sous	<U<X
n:spese	?[DP
n:still	KFHa
n:stilzwijgend	5K1w
n:su	6BXX
n:successive	;J7o
n:sur	FKEc
n:take	B<?n
n:te	Oe5C
n:telken	-D+~
n:term	(On8
n:termijn	b?QC
n:terminat	eJN<
n:termine	Ka1L
n:than	N;:d
n:the	V.DX
n:then	PG1f
n:tiene	9K=c
n:time	9HDj
n:to	NT-X
n:tot	L8;g
n:tous	L@Ff
n:tout	;ABj
n:trascorsi	D2?r
n:tu	WCh6
n:tácitamente	EM:i
n:u	IaKF
n:uiterlijk	aD>F
n:um	/X:g
n:un	^TK?
n:una	W1VL
n:unas	GFDa
n:und	dY-?
n:unles	zBI%
n:unpaid	KEAg
n:uns	o;B<
n:upon	LG@a
n:us	a<?P
n:uw	>>Fg
n:va	PI1^
n:vale	45]K
n:vanaf	?IBc
n:vanno	B=>o
n:vast	?CaD
n:vengono	G@Ch
n:verlängert	6J;p
n:verlängerung	;GCj
n:vertrag	5@cF
n:vez	B9Bq
n:vincolo	?IPX
n:voor	G6ZN
n:vos	C@Eh
n:votre	-GTV
n:we	h06B
n:weer	9C1u
n:weitere	;HCk
n:wer	cCAE
n:werden	F1Il
n:which	6IXW
n:wie	;A5q
n:wieder	FA:f
n:wij	>1=p
n:will	:ECk
n:wir	K#8m
n:wird	Q+X^
n:with	7CRe
n:within	:W=Y
n:worden	@D<k
n:wordt	2UaK
n:writ	m@J8
n:wurde	8EcE
n:ya	:H<m
n:you	L.aU
n:your	Y.aA
n:zijn	Y]@E
n:zit	AG=k
n:¤	7W"j
n:à	Ni@B
n:è	+/Ul
p:!	*,a[
p:#	EaEO
p:%	+MFb
p:.	IDFe
p::	QU=T
p:;	+=5}
p:?	e"3a
p:a	G;YX
p:aangegaan	TK:X
p:aangetekende	:EHl
p:ab	AF?g
p:ablauf	FG9c
p:abonnement	IHaH
p:about	W<_A
p:accept	G>Kd
p:accident	ED;j
p:account	B>Ob
p:addres	<ADh
p:advance	E=Ck
p:af	N><c
p:afschrijv	K>Md
p:after	J3Gb
p:algemene	M@NX
p:all	@GSX
p:alla	ET;W
p:alle	Q:MT
p:almeno	G8Fj
p:als	9VSO
p:altro	XH>P
p:an	;0Kn
p:anche	;L;g
p:and	M=Ea
p:anno	eC@>
p:annual	DILa
p:année	iZ;;
p:another	hDI<
p:ante	@/=u
p:antelación	=FGl
p:anual	WU9I
p:anualidad	<@Fj
p:any	1K9m
p:app	Y67^
p:apply	BJGe
p:arrendamiento	_K@G
p:arrive	M>5f
p:art	Q-Ic
p:artikel	L4Tg
p:artículo	I?aO
p:ascensor	WV1Y
p:assicurazione	K>:k
p:at	aDRC
p:au	EP0a
p:auch	6;Fo
p:auf	:3^[
p:auszug	LSa:
p:auto	WY<F
p:automatically	aIDA
p:automatico	h78I
p:automáticamente	bJH?
p:aux	IUa@
p:avant	5@7w
p:avanti	jKM4
p:avec	8XSJ
p:avez	H;Bi
p:avis	K;P]
p:año	a:6T
p:b	F:SY
p:back	7A]L
p:bail	JG=a
p:baja	7DAp
p:balance	B/T^
p:banco	NC<a
p:bank	<CHk
p:barca	J]^:
p:basta	=HVT
p:be	*BRe
p:before	+;7~
p:beginn	GDh:
p:beginnt	aJZ>
p:bei	%I;r
p:beide	M;He
p:beitrag	fE@>
p:bent	F;Gk
p:bescheid	@E@h
p:betaalt	?S;X
p:betal	aW7E
p:betalen	:Q<Z
p:betrag	GaFC
p:bien	F>Hf
p:bij	)&Ya
p:bitte	@L3e
p:bleibt	jQD5
p:blijven	T]_7
p:bonjour	]0j2
p:book	AB?k
p:brauchen	8CIk
p:buiten	?AgI
p:by	U4QS
p:c'est	NY?N
p:cada	a?@T
p:caduca	?ETZ
p:caldaia	LA:a
p:call	<LYP
p:can	::Ig
p:can't	ILFa
p:canone	@>An
p:capital	@<_H
p:card	8DaE
p:carga	7;cF
p:cargo	^f49
p:carri	dTJ<
p:carta	P:Dg
p:carte	MNe=
p:cas	B>Cn
p:casa	9@=n
p:ce	8HGc
p:cette	>.=w
p:chaque	V=JX
p:charg	:BWW
p:charge	H@Di
p:che	^.UG
p:chf	=pE:
p:chi	S4OW
p:chèque	Ga@K
p:claim	?8Io
p:client	S@UO
p:cliente	e14K
p:clos	SK@W
p:cláusula	?D8p
p:como	N:G_
p:compte	6A7q
p:compter	Ba5J
p:comune	:AgI
p:con	M7L]
p:conclu	VJ9X
p:condicion	CCcH
p:condizioni	MR;a
p:contract	@<iE
p:contrat	k,@B
p:contrato	T:RM
p:contratto	Q3TO
p:correo	U]=D
p:corte	H?@h
p:courrier	9EQa
p:court	^L<L
p:cover	MGCb
p:cualquier	>a>N
p:cuenta	GF:f
p:cuota	a:6N
p:customer	U93i
p:d	T=SM
p:d'année	kJI4
p:d'une	>HGi
p:da	^Y+E
p:daarna	e;.H
p:dag	;<8v
p:dal	6GeI
p:dalla	a:@Y
p:dalle	MT;a
p:dan	HF%j
p:danach	cFHA
p:dann	]9;L
p:das	;PaJ
p:dat	eMCH
p:data	I<Ci
p:date	;n*E
p:day	6>Ao
p:days	CCBl
p:dear	DDeA
p:deberá	JEHd
p:debit	9ILi
p:dei	G6P_
p:del	IZ4X
p:dem	974y
p:demeure	?XCP
p:den	d8RE
p:depui	GFDd
p:derzeit	iJK6
p:des	58Yc
p:descuento	=>YZ
p:desde	>O%g
p:despué	3a8]
p:deux	X7UM
p:deve	KG6d
p:deze	LX2R
p:die	SZ8L
p:dies	=a?M
p:diesen	EICa
p:direct	8FIl
p:dit	_M7O
p:do	BW5Y
p:doen	Rb>A
p:does	CLDc
p:doet	D9Bm
p:domain	NaHB
p:don't	W]:F
p:dont	M>;g
p:door	_<LM
p:dopo	I2+n
p:dos	Dd:K
p:due	/b;S
p:dura	aQ?E
p:durata	N;WN
p:dus	7WXS
p:duur	=KVU
p:duurt	:EYX
p:délai	=]1Q
p:día	>6YW
p:e	aS>H
p:een	G?=h
p:eens	89^_
p:eerder	3Y8b
p:eerste	K:=g
p:efecto	:EZ^
p:ein	??,r
p:einddatum	5<=p
p:einde	BIBg
p:einen	A7@r
p:einer	>6?u
p:einspruch	D;Ak
p:elle	a8MO
p:ende	G.YX
p:endet	@KP]
p:ends	:IEk
p:engagement	aFLG
p:ensuite	_>CI
p:entro	4%@x
p:equipo	Q8MY
p:er	NeN>
p:era	F<@j
p:erstellt	DCAh
p:es	6X?^
p:escrito	BJHd
p:essere	F=Bh
p:est	T:SR
p:está	a9=L
p:et	I@TW
p:euro	Qob)
p:example	C[8Y
p:expir	ND@a
p:extract	OUa<
p:f	WE=]
p:facture	;RA^
p:facturé	R>JY
p:factuur	^T?C
p:faire	[6KP
p:fatta	?<Hb
p:fattura	FT@V
p:faut	Ja@L
p:fecha	0.aW
p:fee	;O<]
p:fest	bVK=
p:file	LGKa
p:fin	Z7;X
p:fine	L=TS
p:finisce	aJa7
p:first	O;A^
p:five	LCLa
p:fixed	8A?l
p:fois	K6dC
p:formule	[C2X
p:fr	@a^6
p:frau	85_P
p:free	S<[L
p:frist	=4Z]
p:fällig	QA>a
p:für	Q[+O
p:gaan	[L?P
p:gaat	[@BJ
p:garantie	?=<n
p:garantía	D8Bn
p:gas	;@;m
p:gebühr	2[AU
p:geen	@PaH
p:gegen	B6Ao
p:geht	?_:X
p:gekündigt	>OC[
p:geld	Qa:I
p:general	>FaO
p:gentile	X??[
p:genügt	IBIe
p:geschlossen	QI9^
p:get	@DOa
p:gezahlt	@CGd
p:gilt	@YXF
p:give	:EHi
p:già	[>0]
p:gli	@6:s
p:go	;7Qc
p:goed	B<Ia
p:goes	Y;^?
p:good	Q;<h
p:gracia	W;JW
p:grati	?>SS
p:grazie	KW@T
p:h	+CAt
p:ha	lS=:
p:haben	</aX
p:hace	Wd3>
p:had	Z]H@
p:hallo	B:Aj
p:has	ZL3N
p:hasta	[&.a
p:hat	:<aR
p:have	?aAN
p:hay	E<Dc
p:haya	KD@[
p:hebt	<Q[H
p:heeft	8Nh?
p:hello	A:Db
p:het	KF/j
p:his	DICf
p:hoeft	a?ER
p:hora	;@Cn
p:huur	=D7j
p:hábil	JCHc
p:i	5WSQ
p:i'm	>W2a
p:ich	Y@;[
p:if	SJ.Y
p:ihnen	MN8Y
p:ihr	Y(aG
p:ihre	aVM@
p:il	=[MT
p:im	a1BQ
p:importo	BBaK
p:inachtnem	:LGg
p:includ	BCGg
p:indeterminato	?GJc
p:información	F?OZ
p:innerhalb	7[;U
p:instruction	LA>a
p:interest	>RB]
p:is	BN?a
p:ist	R=:_
p:it	@XMR
p:iva	GiD9
p:ja	>A4o
p:jaar	UL1[
p:jahr	bbD8
p:janvier	N9aJ
p:jeden	DB=k
p:jeweil	jaJ0
p:jullie	aJ?L
p:jusqu'au	F8Eb
p:jährlich	fHV5
p:kan	C5Jc
p:kann	D?=l
p:karte	IA:e
p:keep	aG6I
p:keer	IaKB
p:kein	aJIB
p:keine	U>;T
p:kleine	L]2S
p:know	aV8?
p:kosten	ER7X
p:krijgt	[Q8S
p:kunt	5P1i
p:können	N?IZ
p:kündigung	Q?G[
p:l'abbonamento	cKB@
p:l'anno	XD=a
p:l'avance	GF@h
p:l'échéance	AJCf
p:laat	G]<K
p:lang	DD6n
p:las	S65a
p:later	?57v
p:laufende	5D_F
p:laufzeit	J?cD
p:lease	aFZ=
p:least	CJ@i
p:legal	FG;j
p:lei	aD9K
p:let	aB=B
p:letter	AcSA
p:lettre	=>Co
p:lid	baG:
p:liever	lK>A
p:like	/?Ln
p:list	UC=U
p:lo	Kf6G
p:local	N6RZ
p:locataire	F@RY
p:loopt	T<2V
p:lopende	OH=[
p:los	?'<v
p:läuft	Y59T
p:m	=OTV
p:ma	C9'z
p:maand	Q[?N
p:maar	7_8Q
p:mag	7<aP
p:mail	@6Sa
p:man	IEBa
p:mancanza	:5=t
p:mando	LU<U
p:mantenimiento	aMHA
p:may	Q<QU
p:mañana	;CHj
p:me	e8*G
p:meer	I)Le
p:mehr	T>=S
p:melden	VX;I
p:mensual	Na@B
p:merci	[>OL
p:mes	VbY6
p:mese	W<AX
p:met	G(_U
p:meter	CaKE
p:mijn	ECBf
p:mindestlaufzeit	[:FO
p:minimum	J?H^
p:mise	7VTL
p:mit	5L;i
p:modem	_G=F
p:moet	FB?g
p:mogen	5G@o
p:moin	<5?w
p:mois	8AQb
p:moment	/V@f
p:mon	HHHa
p:monsieur	DaU@
p:month	Y4KL
p:more	X7PN
p:muss	DH<k
p:must	<CAn
p:muy	==WW
p:más	laG7
p:möchte	:MKg
p:müssen	G9:j
p:n'avez	P?C^
p:naar	O[a=
p:nach	IV:S
p:nada	g=<C
p:natural	BX6T
p:ne	G@L]
p:nel	<D;n
p:neu	dSC;
p:new	B)Rk
p:next	F>Eb
p:ni	@HFg
p:nicht	LK%b
p:niet	ZU(M
p:nieuwe	haG4
p:niks	dHX8
p:no	;KL^
p:noch	/EaQ
p:nog	4^WE
p:noi	^8DK
p:non	H,P^
p:nos	LD6a
p:nostro	A=P]
p:not	-HFp
p:nota	0aIP
p:notice	8TA]
p:notre	BfI@
p:nous	SZZ:
p:nu	mG;A
p:nulla	>J;h
p:number	ACAk
p:numero	<B^M
p:nur	Xa<E
p:o	%SSX
p:oder	X>>U
p:of	?LWU
p:off	-RaQ
p:offerta	7KFi
p:oficina	Za=@
p:ogni	B;Bl
p:ohne	]H;P
p:oltre	>a;G
p:on	a@?Q
p:once	B;Nb
p:only	;A6r
p:ons	L6VO
p:onze	FZa<
p:ook	ZK5R
p:op	L>Ka
p:opzeggen	6?1w
p:opzegtermijn	;?2u
p:or	JW5U
p:otherwise	FHDd
p:otro	r<64
p:ou	8NJa
p:our	FS5^
p:over	^X=F
p:overeenkomst	ZH0T
p:p	U6;d
p:pagamento	@=Dn
p:paid	=;_K
p:paiement	K=Hg
p:para	S4FX
p:park	N@[K
p:part	aPKC
p:partie	?J[K
p:partir	B>_K
p:pas	NbO@
p:pass	;FEg
p:passe	K?PX
p:passé	<HKg
p:patient	J9?i
p:pay	9>TY
p:payable	OR<W
p:payment	?S=Z
p:payé	JdQ:
p:pec	GBCj
p:per	H=Fd
p:period	H<:e
p:periode	KDc>
p:petit	JKl4
p:peut	?EDi
p:piano	:EaR
p:pièc	V=A^
p:più	3ISY
p:place	D9Ja
p:plan	U7YJ
p:plazo	W26c
p:please	?DCj
p:plus	R>TR
p:poi	gV=8
p:policy	<B=q
p:polizza	I<^K
p:por	jS@8
p:preaviso	.AUa
p:preavviso	D<Gd
p:preisgarantie	]>QE
p:premium	IPd;
p:presente	OR0_
p:prezzo	<HVa
p:pric	FGLc
p:price	AHJe
p:prima	4GX[
p:prime	:XWJ
p:primera	GCDc
p:prix	C>XZ
p:prorroga	bA>D
p:prélèvement	X9TM
p:próximo	DW=X
p:puede	=M9f
p:puis	b@GJ
p:put	CG>h
p:può	75XX
p:période	]@>L
p:póliza	ZF:N
p:quando	8@^P
p:queda	6XIV
p:quello	dBDD
p:qui	8_UF
p:quindi	aAOC
p:r	>DJc
p:raccomandata	JHIa
p:rappel	GdV<
p:rata	D]?K
p:rate	N9QW
p:read	BFEc
p:recesso	@AKa
p:rechnung	SZR@
p:recibo	RS5U
p:recommandée	>JDh
p:reconduction	K<@a
p:reconduit	aG?M
p:regola	EE=h
p:reken	aN=G
p:relance	LbGB
p:remplacement	EABe
p:renew	1A=x
p:rent	O<;a
p:rental	B>Oa
p:renueva	aE?J
p:resta	@]6S
p:reste	.[;c
p:restez	A]9X
p:retard	N;Lf
p:return	Z@BQ
p:rien	QW:U
p:ring	JKFc
p:rinnova	eD>?
p:rinnovato	JIIa
p:rinnovo	ZA7V
p:rinuncia	FCHd
p:rond	?DSa
p:runs	aFGD
p:réception	CbP>
p:s	R98d
p:sa	Ea@L
p:sale	>PYN
p:salvo	E=Jj
p:samedi	Y=@V
p:sans	K.O_
p:sarà	=9Le
p:sauf	OU@R
p:scade	UG8R
p:scadenza	?;Jg
p:schade	T=SO
p:schreiben	BBAi
p:schriftelijk	WE>Y
p:schrijven	<EEg
p:se	SE>Y
p:season	ML:g
p:seguro	>aES
p:sein	CH?i
p:sera	O2PU
p:serve	@F>k
p:service	P>^G
p:servicio	Ma?G
p:should	CB@h
p:sich	hY@7
p:sie	86Et
p:siempre	X?KO
p:sigue	a6RK
p:siguiente	a2b;
p:sin	J74i
p:sind	GYc@
p:siniestro	a7<]
p:so	]_B=
p:sola	mKP4
p:solde	F:Fj
p:solo	DT]?
p:son	N<If
p:sono	XfQ7
p:sonst	<MSU
p:sont	O,8r
p:sous	?GAh
p:spese	6lL=
p:spätesten	C:Gk
p:stand	HCc?
p:start	aEW?
p:statement	JBCg
p:stay	6INf
p:still	?aUJ
p:stoppen	?CZT
p:stopt	>AHj
p:sua	=E:k
p:sur	BE5k
p:t	=Z.a
p:tacite	<AJk
p:tard	>4Is
p:tarde	D?Bj
p:tarif	7@Qf
p:tarifa	6=Kf
p:tarjeta	IXa:
p:team	7=@q
p:tecnico	CFAg
p:tegen	I;aN
p:telken	gH?9
p:tempo	5AFm
p:ten	DCCg
p:tenant	KK=g
p:term	NeM>
p:terme	gEA?
p:termijn	?KCh
p:termine	a;EP
p:terug	A@Ak
p:than	044~
p:that	97Ki
p:then	cQ=@
p:they	]A9H
p:thirty	AHKa
p:this	HP?Z
p:through	GaAF
p:ti	^U<Q
p:tiene	P?Bd
p:todo	?TEV
p:total	Hl.?
p:totale	ES=U
p:toujour	^fE7
p:toute	?KFc
p:transferencia	?a9Q
p:tu	a5a7
p:tácitamente	UC>W
p:término	X<<X
p:ufficio	GACd
p:uhr	D2Gi
p:un	H'2|
p:unbestimmte	P;M]
p:und	aO'M
p:under	GO=[
p:unit	N@8d
p:unpaid	8XIZ
p:uns	MD1b
p:up	]4]A
p:us	RO7T
p:usted	;M9e
p:uur	<Y)e
p:uw	?AUY
p:v	=49r
p:va	Y:@S
p:valable	9GJj
p:van	MO7_
p:vanaf	:.Bt
p:vanzelf	aJFB
p:vast	a?X>
p:vencimiento	P=;f
p:venerdì	a@EH
p:verhuurder	?EHh
p:verlengd	XG?P
p:verlängert	gFJ;
p:vertrag	aNDE
p:verzeker	V8Ee
p:vez	L;7i
p:vigencia	GAAc
p:vigente	cE;G
p:virement	O;Ma
p:visit	RH:Z
p:visite	V=PT
p:vivienda	?D@i
p:von	XT^9
p:voor	Ta9G
p:vooraf	GDKb
p:voortgezet	cDL@
p:voorwaarden	=:Ek
p:vor	:QK_
p:vorher	?9Ap
p:votre	XNa?
p:vous	9QNX
p:waarde	H@;l
p:want	CU?Y
p:was	S8<a
p:week	IL1p
p:weer	8EAn
p:weg	]9DS
p:weiter	U0DW
p:weitere	a>CV
p:wenn	PbIA
p:werden	>W;T
p:werkdagen	>R9]
p:weten	>?Qa
p:what	Dd;E
p:when	?BR_
p:where	DGHd
p:which	_??M
p:wieder	f6GF
p:wij	I_2M
p:wil	BF8l
p:will	<7UY
p:wird	Y^G@
p:wish	JJHa
p:with	+PQ[
p:within	?O:e
p:without	[??U
p:won't	;CRZ
p:wordt	aT/H
p:work	;93|
p:woz	KCIa
p:writ	JGDe
p:write	4AGu
p:written	@JHc
p:wurde	OB>_
p:x	H:?h
p:y	QV=N
p:ya	=0?q
p:year	^?NH
p:you	:RM[
p:you've	>aWC
p:your	H>^O
p:ze	9DCl
p:zeit	ET;W
p:zelf	6R;c
p:zijn	2T5]
p:zit	RD?Y
p:zo	@?Kc
p:zonder	_iE1
p:zu	Lc@H
p:zum	B0Nh
p:zur	aSED
p:¤	;eJG
p:º	aK;P
p:è	dE:G
p:échéance	^@2S
p:écrit	KGGa
p:été	aPW:
p:être	D>VZ
p:über	CGgA
s:# #	2NE_
s:# :	NN:]
s:# a	:Qe@
s:# days	GFGe
s:# de	8_aA
s:# der	>a?N
s:# die	D<gC
s:# for	JFAb
s:# il	@PDV
s:# in	J=8o
s:# klachten	MDEd
s:# la	4VJ^
s:# le	=bS@
s:# les	KcFA
s:# per	HB2s
s:# term	>ZLI
s:# wij	>]ML
s:# your	B6Oa
s:# {x}	<TGS
s:# ¤	>A:g
s:# à	HbBC
s:# ⏎	5a4[
s:% .	D@YO
s:. #	QI?X
s:. a	a[5G
s:. are	<ZFR
s:. art	8*gI
s:. auf	IA>i
s:. cas	CDKc
s:. caso	N@8g
s:. chi	6C8q
s:. contract	7FWQ
s:. contrato	<J]J
s:. contratto	FIj8
s:. dat	IeA?
s:. de	0KO_
s:. die	4?aX
s:. een	<W?T
s:. el	^0>N
s:. en	E?Fi
s:. est	9HP]
s:. garantie	LLBa
s:. garanzia	HI=g
s:. i	@=[M
s:. il	A=aU
s:. in	AS<a
s:. je	Mc9G
s:. krijgt	9aDO
s:. kunt	;LJh
s:. la	CaAI
s:. law	@BEi
s:. le	7GDi
s:. lo	469z
s:. melden	C?Lf
s:. no	WF@Q
s:. non	[aD<
s:. nouvell	ILBc
s:. per	gFF;
s:. reclami	L7Gl
s:. se	^83J
s:. sie	ZZ@C
s:. sind	AX@S
s:. su	MG=b
s:. term	8WXI
s:. the	[=YC
s:. u	Ka8L
s:. votre	B@k8
s:. vous	Lhf.
s:. wer	RA@a
s:. wij	FVb?
s:. will	>=Gm
s:. you	GV>V
s:. {x}	:C<p
s:. ¤	Ih<>
s:. ⏎	VY5G
s:: .	VH(a
s:: con	;>>n
s:: de	7CaP
s:: entro	>7YW
s:: sous	IBHb
s:: {x}	K79h
s:: ⏎	BX?a
s:; la	9JBl
s:? het	a1>W
s:a #	Ab>G
s:a de	@<Sa
s:a del	;=?p
s:a indeterminato	;MGe
s:a of	G<]J
s:a period	=WIT
s:a prórroga	iKH8
s:a que	iNM7
s:al .	K>H[
s:am .	]FZ<
s:an .	DFaG
s:and a	JdR<
s:another .	aJLB
s:are for	KG>g
s:art #	F@VU
s:as as	bMEB
s:at time	fJL:
s:au .	<::s
s:au de	:K6g
s:be for	@MHd
s:be in	F=Ij
s:bis .	HE>a
s:bis kündigungsfrist	aK>G
s:bis ⏎	P?ZG
s:by at	fNN;
s:chf #	FkC5
s:cliente en	KGFc
s:cláusula .	CE9m
s:con antelación	pHB0
s:con de	;LHi
s:contract on	EMDd
s:contrat {x}	aGBB
s:contratto durata	?JIa
s:dan met	aKHA
s:dan u	><XU
s:dans délai	<R?W
s:date {x}	GP@[
s:date ⏎	Fh8;
s:de #	?]LF
s:de .	=FTX
s:de al	E@Ig
s:de binnen	L;Lf
s:de con	E?TW
s:de el	N?SU
s:de en	ab;<
s:de is	;Z?U
s:de part	aD:H
s:de se	C=UU
s:de van	?IeI
s:de wordt	;Y^J
s:de y	-FXh
s:del .	BN7a
s:del al	]I:M
s:del en	>IHh
s:der und	eBI?
s:der wird	TcU:
s:des .	?JVY
s:des :	AFAg
s:di entro	HO@W
s:di in	dC>C
s:di non	AF:j
s:die beträgt	DEg=
s:die kann	8GKi
s:die von	9FCk
s:du .	A8@o
s:du :	6=Df
s:du de	?CTZ
s:durata il	LMf:
s:een .	aYG<
s:een van	_B=M
s:eine von	TV_<
s:el .	#RWV
s:el con	V;aK
s:el de	>LMW
s:el del	dHP?
s:el en	DS@T
s:el no	dJHC
s:el podrá	=@Bn
s:el puede	eNN;
s:el que	;]XM
s:el y	BC=g
s:el ⏎	;3WX
s:en #	=YOH
s:en .	:F[O
s:en daarna	CL<d
s:en jusqu'au	CL?b
s:en plazo	8M4b
s:en {x}	7K?m
s:en ⏎	d<]9
s:ends {x}	aKAI
s:entro {x}	=HTV
s:er mit	aOO?
s:er sich	GLBa
s:est dans	L?Ic
s:est le	A?XQ
s:est par	9KP]
s:est pour	LFk5
s:est à	L7>g
s:fino {x}	ECDa
s:for .	;LGi
s:for further	RE6_
s:for period	AMCe
s:for than	GJIa
s:for to	=D:p
s:for unles	jLL7
s:fr #	=j:;
s:ha di	BKbE
s:hasta {x}	A:7o
s:het .	8^<N
s:het binnen	1IDd
s:het door	aMGD
s:ihr läuft	EKHa
s:il a	AB6m
s:il di	/==m
s:il e	fGM?
s:il in	UK_>
s:il per	?BZP
s:il può	=ACm
s:il si	AKAe
s:il va	@VGV
s:il è	7^WP
s:in .	aS9D
s:in :	CCi;
s:in di	PS?S
s:in e	PIa?
s:in last	DCHf
s:in momento	0HFo
s:in not	aNMA
s:in within	F@Mg
s:inachtnem een	aMJ@
s:innerhalb {x}	AiC:
s:is .	Ya.A
s:is for	?C^L
s:is than	KCIc
s:is {x}	@^7N
s:it be	CLaD
s:it for	GMCd
s:jederzeit einer	.GJr
s:jeweil {x}	hML5
s:jusqu'au .	>ISa
s:la .	bK3H
s:la :	W>DQ
s:la al	@GJd
s:la de	2>aR
s:la del	<4Yg
s:la des	8<<n
s:la di	?_Z>
s:la du	IY]@
s:la en	/]@c
s:la est	D=VS
s:la in	ACcE
s:la le	QcA=
s:la no	c6BB
s:la per	:CRU
s:la è	<D<k
s:las se	9VJZ
s:laufzeit {x}	aH<C
s:le .	E1VU
s:le avec	2FDo
s:le et	RK6[
s:le la	KaFC
s:le peut	6HGl
s:le que	?FcG
s:le si	EDFe
s:le un	>d<A
s:le {x}	DE9g
s:le ⏎	:PK[
s:les de	I:Fi
s:lo con	KI<]
s:lo in	?GGf
s:los de	G@<k
s:los se	DBCg
s:m ⏎	:FTd
s:may this	>KKb
s:met van	cH:D
s:must it	gJH<
s:must us	EILa
s:ne pas	><WU
s:nicht .	@DCk
s:nicht einer	lMG6
s:niet .	:SFa
s:niet met	G:Kk
s:nog .	X]K@
s:non disdetto	gOI<
s:not .	EIGb
s:not than	aCDG
s:of #	JW=R
s:of .	>=<s
s:on and	XG@W
s:op .	?=Jc
s:op {x}	6<:w
s:op ⏎	b7TN
s:oponerse la	lML3
s:over factuur	M8Mi
s:p .	aF<S
s:par de	d@LF
s:par recommandée	fKD;
s:per .	8@/{
s:peut le	6IHk
s:please within	MfL:
s:poi avanti	aF>O
s:por con	cJD>
s:por de	R@TN
s:por más	gKK8
s:préavi de	WG<O
s:que de	cLCB
s:que el	A=[P
s:renew successive	AM@e
s:renew you	mMI4
s:runs {x}	IH;c
s:salvo de	aMM@
s:sans de	HG>i
s:sauf donné	cKG>
s:se a	Z^Z9
s:se en	3):~
s:se par	cC:H
s:se por	<AdS
s:se prorrogado	EMBc
s:se tous	LAFf
s:sera pour	@J?f
s:sera sous	LDKa
s:si di	QL<Y
s:si entro	H:Gj
s:si in	JJ@]
s:si per	?LaE
s:sich {x}	eIK;
s:sofern nicht	aLI@
s:su .	Y;>[
s:su es	Q[W<
s:successive of	;J7o
s:sur compte	@:?j
s:t {x}	8E=k
s:te .	VQ9S
s:termina {x}	BH=d
s:thank for	ML@b
s:that .	EJDe
s:that you	<ZLS
s:the .	:VTY
s:the for	>K@m
s:the has	lCS7
s:the may	;GGg
s:the period	M>WO
s:to about	>LKd
s:to and	=a>H
s:to for	3G:v
s:tot met	=KAh
s:total #	?d&L
s:total ¤	JbE@
s:u .	<D@k
s:u de	7JGh
s:u niet	W;?U
s:uit algemene	JCdA
s:um {x}	dNO=
s:un .	I?Cg
s:un de	aMS>
s:un di	ZP<J
s:un se	:>Ik
s:una de	^?b9
s:una parti	_NM@
s:und sich	aH:Q
s:unles give	jMN6
s:unles party	cML>
s:uns .	DFJc
s:unter einer	bKL?
s:until .	9MJh
s:up {x}	@GcA
s:uw .	aT8I
s:uw is	IE5l
s:valid {x}	6LEk
s:van .	EDCf
s:vanno entro	J>Ld
s:voor .	ZZ@D
s:vous de	Cba8
s:vous la	3HHm
s:we'll you	CKCf
s:wenn nicht	ZaJ>
s:wij u	EeCA
s:will you	BEFh
s:wordt voor	VKj3
s:write you	9XFV
s:y de	>aZA
s:y el	<aWA
s:year {x}	DJBf
s:year ⏎	AKBc
s:you a	F?Cj
s:your .	C<Bm
s:your for	KJ3o
s:your is	?;aJ
s:your runs	CMDf
s:your ⏎	DCg<
s:zonder kosten	LcM>
s:zu .	),6~
s:zum und	dGF?
s:{x} #	Ed]=
s:{x} .	]=>W
s:{x} :	Z?:[
s:{x} a	^BZ?
s:{x} aprè	FI?c
s:{x} aviso	lHG5
s:{x} daarna	=C=h
s:{x} danach	8>ZR
s:{x} de	:=fO
s:{x} durata	BFd;
s:{x} el	^@MM
s:{x} en	?>1t
s:{x} ende	BK>h
s:{x} er	aKBI
s:{x} het	6DTa
s:{x} il	*SAq
s:{x} in	=I;h
s:{x} is	NF8c
s:{x} kündigungsfrist	fE?:
s:{x} la	7OXZ
s:{x} le	>a@]
s:{x} les	H@Bh
s:{x} opzeggen	mJI1
s:{x} que	TF:X
s:{x} renew	YJ<S
s:{x} roll	TJ6^
s:{x} se	LE5^
s:{x} si	^<<K
s:{x} the	X=+a
s:{x} then	BNIa
s:{x} u	H2S_
s:{x} una	DJg:
s:{x} uw	LY=P
s:{x} vous	8E5q
s:{x} we	>DJc
s:{x} wordt	aJ;K
s:{x} you	FGCa
s:{x} {x}	a0"d
s:{x} à	CIAe
s:¤ .	>RaH
s:¤ for	DFBf
s:¤ if	JbEB
s:¤ is	JbJ?
s:¤ per	@?7k
s:¤ {x}	@FRW
s:¤ ⏎	<cBE
s:à de	aa:>
s:à le	CLCb
s:à moment	+ABs
s:à pendant	B=>i
s:è da	8E8o
s:è per	:INc
s:échéance {x}	FIEa
s:être dans	M>Nc
s:⏎ #	7_8M
s:⏎ .	0[s3
s:⏎ are	JBEe
s:⏎ de	d^3<
s:⏎ der	=6Xk
s:⏎ di	[ZD=
s:⏎ en	E@@h
s:⏎ il	]8GJ
s:⏎ in	?DZT
s:⏎ innerhalb	LBJa
s:⏎ invitiamo	NfK9
s:⏎ is	GV?P
s:⏎ kunt	AFFb
s:⏎ la	]B5Q
s:⏎ must	Y^H=
s:⏎ no	>YBQ
s:⏎ obra	ICCa
s:⏎ per	?COX
s:⏎ que	WK8X
s:⏎ term	EJh6
s:⏎ the	@FNc
s:⏎ u	J?Ce
s:⏎ you	FX9V
s:⏎ {x}	7VIS
s:⏎ ¤	IfF<
s:⏎ à	c_86
t:# # #	R5ZV
t:# # ⏎	>b6N
t:# % ⏎	H=Bb
t:# . de	E[b;
t:# . klachten	NGFa
t:# . le	B?N^
t:# . ⏎	>BNa
t:# durata .	LMf:
t:# eur ⏎	<ePC
t:# euro .	Pa]:
t:# ¤ .	UP<T
t:# ¤ ⏎	?^.S
t:. # :	AQc?
t:. # die	CKbA
t:. # il	F>Ff
t:. # ⏎	@gB:
t:. der vertrag	^HS@
t:. el contrato	<J]J
t:. en cas	CDKc
t:. il contratto	FIj8
t:. il se	cMFA
t:. in caso	ICBf
t:. sans nouvell	ILBc
t:. si el	PE@Z
t:. we will	F>Lg
t:. you must	bNIA
t:. ⏎ #	NA=a
t:. ⏎ art	8*gI
t:. ⏎ i	BABl
t:. ⏎ il	?:Oi
t:. ⏎ la	6aIH
t:. ⏎ le	1UL]
t:. ⏎ se	Q87V
t:. ⏎ si	ABDk
t:. ⏎ the	^@[?
t:. ⏎ votre	EBc@
t:. ⏎ vous	Dal,
t:. ⏎ we	CJGa
t:: {x} .	ME7f
t:: {x} ⏎	FKCa
t:: ¤ #	^<BY
t:? laat het	V=HU
t:a la prórroga	iKH8
t:a meno que	iNM7
t:a tempo indeterminato	;MGe
t:a term of	GId=
t:and renew for	WI>T
t:art . #	F@VU
t:as long as	bMEB
t:at a time	kJL5
t:bis {x} .	HE>a
t:bis {x} kündigungsfrist	aK>G
t:bis {x} ⏎	P?ZG
t:chf # #	FkC5
t:cláusula # .	CE9m
t:con preavviso di	JG:_
t:con una antelación	pHB0
t:con {x} de	EMIa
t:contract ends on	EMDd
t:dans un délai	?OAY
t:de las part	aLEC
t:de plus de	KJCb
t:de votre part	TE>Z
t:de {x} .	;GCk
t:del {x} al	]I:M
t:durata . il	LMf:
t:een termijn van	g@;G
t:el plazo de	DS=V
t:el {x} .	)/ZZ
t:el {x} y	KD>a
t:el {x} ⏎	;3WX
t:en cas de	<7Cq
t:en cour jusqu'au	CNAa
t:en el plazo	DS=V
t:en met {x}	7K?m
t:en un plazo	=7>q
t:ends on {x}	aKAI
t:entro il {x}	=HTV
t:for a further	RE6_
t:for more than	GJIa
t:for successive period	AMCe
t:for up to	LFGc
t:for {x} .	@NMa
t:for {x} unles	jLL7
t:fr . #	=j:;
t:ha durata di	BKbE
t:hasta el {x}	1=;q
t:il {x} e	fGM?
t:in caso di	C>Ag
t:in qualsiasi momento	9JHg
t:in the last	FGLa
t:in writ not	aNMA
t:in writ within	F@Mg
t:inachtnem van een	aMJ@
t:innerhalb von {x}	AiC:
t:is more than	KCIc
t:is renew for	CLCe
t:jederzeit mit einer	.GJr
t:jeweil um {x}	hML5
t:jusqu'au {x} .	>ISa
t:laufzeit bis {x}	aH<C
t:le contrat est	WL[@
t:le délai de	VK;S
t:le préavi est	WG<O
t:le {x} .	F6[N
t:le {x} et	RK6[
t:le {x} pour	FJd=
t:met inachtnem van	cH:D
t:nicht mit einer	lMI5
t:niet eens met	I>Lf
t:not less than	hKJ:
t:of ¤ #	JW=R
t:on {x} and	YG@V
t:op {x} .	@?1k
t:oponerse a la	lML3
t:par lettre recommandée	fKD;
t:please pay within	MaL?
t:poi va avanti	aF>O
t:por {x} más	gKK8
t:préavi est de	WG<O
t:renew for successive	AM@e
t:runs to {x}	?MJc
t:sans nouvell de	ILBc
t:se prorroga por	YJ<S
t:si rinnova di	VM?S
t:sich um {x}	eIK;
t:successive period of	@L=i
t:sur votre compte	@:?j
t:t m {x}	8E=k
t:termina el {x}	CHAb
t:thank you for	ML@b
t:to you about	>MLc
t:tot en met	=KAh
t:total ¤ #	?a&S
t:um jeweil {x}	dNO=
t:un délai de	[T@I
t:un plazo de	LR4X
t:una delle parti	_NM@
t:unles either party	cML>
t:unles you give	jMN6
t:unter einhaltung einer	cLL=
t:until {x} .	9MJh
t:up on {x}	DLd>
t:valid until {x}	>NFf
t:van ¤ #	JV6[
t:wenn er nicht	[?JP
t:write to you	9XFV
t:year . ⏎	AKBc
t:your membership runs	FMEc
t:zonder extra kosten	LaMA
t:{x} . #	4>[^
t:{x} . daarna	LG@[
t:{x} . der	CMFa
t:{x} . en	DGMa
t:{x} . il	9FFh
t:{x} . la	3F]V
t:{x} . les	ICDf
t:{x} . si	H>Fa
t:{x} . then	BNIa
t:{x} . ⏎	N<LZ
t:{x} al {x}	[H9P
t:{x} and is	RJ<a
t:{x} and renew	ZJ?Q
t:{x} en wordt	aK;N
t:{x} wenn er	_ON@
t:{x} y se	aJ@J
t:{x} {x} #	=W@[
t:{x} ⏎ kündigungsfrist	eE?;
t:¤ # .	PKaC
t:¤ # for	DFBf
t:¤ # if	JbEB
t:¤ # is	JbJ?
t:¤ # per	@?7k
t:¤ # {x}	B7Me
t:¤ # ⏎	=[AN
t:¤ . ⏎	I_R@
t:à défaut de	XeK7
t:à tout moment	+ABs
t:⏎ # .	:Zg9
t:⏎ # the	AGRa
t:⏎ art .	9H_M
t:⏎ la invitiamo	NfK9
t:⏎ zahlbar innerhalb	LBJa
t:⏎ ¤ #	HU9S
unit:day	Kw"U
unit:month	X"gR
unit:week	l0-Y
unit:year	"(d~
w:!	D%,|
w:#	<ORX
w:%	:A@j
w:.	HBJf
w:;	?FS[
w:aan	:XFV
w:aangegaan	FKj6
w:aangetekend	i6<M
w:aangetekende	WH?P
w:ab	<e4L
w:aber	UB@X
w:ablauf	^7EQ
w:abo	W@UI
w:abonnement	A>[K
w:abono	DCKc
w:about	E2@n
w:abrirá	?IWP
w:abzug	LeF<
w:acuerdo	X?CY
w:afbetalingsplan	?CAj
w:afloop	W@JW
w:after	>R4e
w:agence	J;=f
w:agreement	LPf;
w:ahead	d99H
w:ahí	?CYV
w:al	MT=V
w:algemene	E:aS
w:alguna	_@@L
w:all	<8^M
w:alle	P8/n
w:alleen	gA=C
w:allow	5Y:S
w:almeno	S@BW
w:alor	80_L
w:als	])<a
w:also	<GU[
w:altrimenti	1aDY
w:altro	aKV;
w:am	>KaM
w:amount	LdK<
w:anche	XA.]
w:ancora	OD:a
w:ander	P:NV
w:anno	mMW/
w:annuelle	Q?PW
w:annuo	II5k
w:année	WVa8
w:another	MF1c
w:answer	H@Jf
w:ante	R"9a
w:antelación	Y@LM
w:anticipación	M?MV
w:anualidad	kMD5
w:any	JC=b
w:app	aDY>
w:appeal	M@Kb
w:apply	=EFi
w:aprè	1T.f
w:are	QX'T
w:arrendador	UG@Q
w:arrendamiento	[Ia<
w:arrendatario	X?WF
w:arriva	E>La
w:arrive	AJg:
w:article	;OIb
w:as	XD5X
w:ascensor	IC?e
w:assureur	KKDa
w:así	T:*d
w:attention	Z:VF
w:attiron	]<VC
w:auch	HfU:
w:auf	ZUV=
w:aufhören	aKHC
w:auszug	V@MR
w:auto	A>S[
w:automatisch	NJ:b
w:automática	GG@a
w:autorizado	YLa>
w:aux	F:0s
w:avant	V,9]
w:avanti	dFS@
w:avez	7MXN
w:avis	_%ET
w:avisa	AJIb
w:aviso	g-1I
w:avviso	6BFm
w:año	a<YE
w:b	aHMF
w:back	688y
w:bailleur	;ICh
w:baja	aPQ>
w:balance	FKAa
w:banco	.TKX
w:bank	@?@n
w:basta	M^m-
w:bastano	aE>E
w:because	YGa@
w:bedrag	BU7U
w:been	KA,o
w:before	M?5b
w:begleichen	JiL7
w:behouden	VK>V
w:bei	P8,g
w:beiliegendem	NbM=
w:bent	7<Nh
w:bericht	6F<m
w:bescheid	bKL@
w:beschwerden	I<Mg
w:betaal	NfN;
w:betaalt	?hIC
w:betrag	<fEA
w:beträgt	BDe@
w:bewaar	=B7q
w:bezorgd	MhN8
w:bezwaar	L1Lp
w:bij	NL=Y
w:bijna	>Ee?
w:bill	BaBI
w:binnen	/a-W
w:bisogno	FGf>
w:bitte	GJ9]
w:bleibt	A>6n
w:blijft	9<4u
w:blijven	A?;o
w:bond	B9aF
w:box	[[S=
w:brauchen	dA?@
w:brief	oXK0
w:but	>Y=V
w:cada	B=Ja
w:calendar	JMGa
w:calendario	]a?:
w:call	N?Ba
w:can	U=QN
w:canone	K:1o
w:car	^B<K
w:caravan	Z;GQ
w:card	CHaD
w:carencia	CC3n
w:carry	>IUY
w:carta	jC>>
w:carte	9F0h
w:cas	>+Ar
w:casa	6;9t
w:caso	K-Fc
w:ce	Mk-H
w:celle	QEd<
w:cerradura	TB:]
w:certificada	h<F<
w:certificat	GG>i
w:certificato	GG4o
w:cessazione	I<Ma
w:change	EDEd
w:changer	WF?Y
w:charg	HM;a
w:charge	P=[M
w:check	?T>Y
w:chi	_Q?H
w:chiedere	H:Cl
w:chiusura	LACg
w:ci	PaK?
w:cierre	eC@A
w:cirugía	GC8i
w:claim	C=:r
w:client	T=,f
w:cliente	2:Gp
w:cobertura	9U5^
w:code	9QEb
w:cofre	?IWP
w:come	C4bL
w:complaint	K?Jg
w:completion	RlJ4
w:compte	aQ;J
w:compter	;OJY
w:comptez	E<Al
w:comunica	ZFa:
w:conclu	IFdC
w:condition	]YT9
w:congé	h=F@
w:conservé	>>=l
w:consommation	9JGi
w:contester	J8Ck
w:continu	]E_8
w:conto	X?7a
w:contract	ZLd6
w:contrato	C6]Q
w:contratto	LLd?
w:copertura	X@=X
w:correo	VCg4
w:corte	H4Jm
w:costo	G;9l
w:così	LK?^
w:cour	P@ZH
w:cover	<;Q^
w:crown	ILBe
w:cualquier	4YAa
w:cuando	BDBe
w:cuenta	GK:]
w:cumple	OGa@
w:cuota	>1<w
w:current	U@LS
w:customer	SR?Q
w:d	KO3]
w:d'année	YL_;
w:d'avance	bB[9
w:da	2_F[
w:dabei	9HWQ
w:dag	aQT=
w:dal	2OK_
w:dalla	B^<N
w:damage	J@Jd
w:damit	E1Za
w:dan	F8Ma
w:danach	7P[Q
w:data	PXb6
w:daten	C=Hh
w:dato	F<Dk
w:davon	PK@Z
w:day	NC=a
w:debe	fW]/
w:deberá	I:Ad
w:della	Oa>N
w:delle	O:?_
w:demande	PB5]
w:demeure	JkA:
w:den	jR=@
w:dentro	Da?L
w:denuncia	JN@W
w:deposit	D@Id
w:deposito	HG?d
w:depui	C61v
w:depósito	YaL=
w:derecho	:W<V
w:derzeit	?DaF
w:des	KI6b
w:descuento	A_7P
w:desde	9]IL
w:desistir	HLCa
w:despué	1.Dr
w:deuda	J??f
w:deux	P2Ee
w:devuelve	K;Ji
w:deze	8tR/
w:dice	]E1U
w:die	K0Ig
w:diefstal	D=Eh
w:dies	:XDQ
w:dinero	<;ZT
w:diritto	J67h
w:disdetta	bGR=
w:dispone	Dj>9
w:dispose	H;Fh
w:disposez	>_AL
w:dit	>H<c
w:do	eD3A
w:doce	NIe:
w:document	FEDf
w:doen	?81r
w:doet	pD@1
w:doit	^3Cf
w:don't	C<Bm
w:donc	V=8a
w:donné	^;JM
w:door	R7WN
w:dopo	?&Qe
w:dos	?9TY
w:dossier	EFIc
w:droit	:L]M
w:due	SK.]
w:dura	H9cB
w:duración	C?q7
w:durante	<=3w
w:durata	;6n9
w:durch	9HBh
w:durée	E4p9
w:dus	478w
w:duurt	DAj:
w:dès	QaEA
w:défaut	Hc>C
w:délai	UO'X
w:dénonciation	U?LP
w:départ	;>Fl
w:dépôt	HfI;
w:día	?R8a
w:dürfen	C>Ki
w:een	Y7TO
w:eerder	?>Qb
w:eerste	G<]K
w:eigen	9IWV
w:ein	6MEh
w:einde	YB:P
w:eine	HcQB
w:einer	Q<>]
w:einhaltung	eFG=
w:einmal	BFaB
w:eintrag	JCHd
w:einwendungen	L8Li
w:either	dJBB
w:elk	<HSY
w:elke	U86_
w:elle	c5[=
w:email	XH=Q
w:empty	6HHn
w:ende	cEKA
w:endet	MIe:
w:ending	ACp3
w:ends	HG<a
w:enough	dLL>
w:ensuite	V>;]
w:enter	>MLc
w:entiende	aFRB
w:entonc	R?YL
w:entrega	J@Hh
w:entro	+_7V
w:equipo	E:S_
w:er	Y:TL
w:era	87aT
w:erhalt	AbIC
w:erhalten	FdH@
w:es	[N];
w:esa	FIg:
w:escribano	?IWP
w:escrito	cCKA
w:ese	aERC
w:essere	:9Qd
w:est	U=UN
w:esta	6_JH
w:este	NR:W
w:está	7D]P
w:etwa	>HEj
w:eur	Cd=F
w:euro	=TdB
w:every	EP3f
w:expir	FHaK
w:expiration	BHEc
w:expiry	SI?W
w:extend	aG;J
w:factur	LaHB
w:factura	7aHF
w:facture	?n>5
w:facturé	J2Dg
w:fait	WCa<
w:fall	j1L<
w:familia	=BNa
w:fare	;]AJ
w:fattura	>eA?
w:faut	k>4<
w:fecha	Y2QP
w:fermo	E?>l
w:fijo	;>aP
w:file	BKJa
w:fin	h5LA
w:final	AKLa
w:fine	s?=1
w:finisce	R?Ad
w:fino	GT:]
w:first	M?NX
w:fix	LDLa
w:fixed	@:bD
w:follow	L=B^
w:for	Q;KZ
w:form	I>Jf
w:forma	VcB@
w:formule	@Hl5
w:fr	@g8@
w:frai	9_DQ
w:free	?GBg
w:frist	_C8M
w:from	YP7O
w:further	TfF<
w:fällig	GfS9
w:für	V4PS
w:gaat	<BYQ
w:garanti	HX@S
w:garantie	@8-~
w:garantía	M;6o
w:geben	ME<a
w:geef	:@Ij
w:geen	K89g
w:gegen	F-Hx
w:geht	iEB<
w:geld	@<Hl
w:geschlossen	LGj4
w:get	96<v
w:gilt	W3b>
w:give	[6<Q
w:given	a=NB
w:gli	Oa:L
w:go	<GAj
w:goed	A96p
w:good	@WAX
w:graag	OS;S
w:grati	==6r
w:gratuitement	CB;n
w:ha	:/^W
w:haben	J/Gi
w:hace	6V:V
w:had	P5QV
w:haga	B@Ce
w:hai	9Z]C
w:half	GCBa
w:has	Q?IZ
w:hasta	7H[Q
w:hat	K/ZW
w:have	U?.c
w:hay	o>3:
w:hear	aB?I
w:hebben	J5XZ
w:hebt	5gY<
w:held	LJCa
w:herinner	BdIA
w:hiermit	CiZ2
w:hinweise	B8Bp
w:hire	RFaB
w:hoeft	C;Y[
w:home	=C?n
w:hoy	M:<m
w:huur	@BKb
w:huurder	G=;i
w:hábil	-TOX
w:höchsten	<@@o
w:i	OR@T
w:ich	hEH;
w:igual	aIa7
w:ihn	]E@H
w:ihnen	*Q/j
w:ihr	Z:aD
w:ihre	:EDh
w:ihrem	>JGg
w:ik	Q;ZK
w:ils	KcM;
w:im	RR@P
w:immer	<ER_
w:inachtnem	c@:D
w:informe	AIHc
w:initial	OGe;
w:innerhalb	@]NH
w:innert	Cf>?
w:internet	CaX8
w:into	V;[M
w:invece	hC;B
w:inviata	E8<j
w:invitiamo	NfK9
w:invoice	BY>M
w:iscritto	gHD;
w:isn't	QaIB
w:issu	Kba4
w:issue	GX]?
w:it's	c8NC
w:its	JU?W
w:iva	O?8e
w:ja	IBBc
w:jaar	@B]P
w:je	aVBC
w:jederzeit	3FBp
w:jetzt	;@5r
w:jour	IX=R
w:jusqu'au	O7TR
w:jusqu'à	?ELd
w:just	7IWY
w:kalenderjahr	MCBa
w:kan	Q88_
w:kann	L^>L
w:keep	WB]@
w:keer	<G[J
w:keine	7F>n
w:kept	IH?g
w:klachten	I-Bv
w:km	KAAc
w:kommen	^_H:
w:komt	M@;c
w:kostenlo	GEIc
w:krijgt	,Z1_
w:kun	[:0a
w:kunnen	BFDc
w:kunt	6>Bp
w:kwijtscheld	M9Ji
w:können	P1?b
w:kündbar	QG@S
w:kündigen	Z>CK
w:kündigungsfrist	c>4E
w:l	23?w
w:l'abbonamento	9AaM
w:l'abonnement	E<Ia
w:l'anno	WA=X
w:l'app	LD9e
w:l'avance	e<L@
w:l'envoi	=b?E
w:laat	a8=P
w:landlord	9UIa
w:lang	:+^P
w:langer	@>:l
w:las	DI(l
w:lassen	?@Gj
w:last	;8XV
w:late	CS:X
w:laten	>D?i
w:later	4@?t
w:laufzeit	P2d?
w:laut	RA@Z
w:lavorativi	P-@k
w:law	?NZO
w:lease	UGb<
w:least	VR7Q
w:leest	8Gq/
w:left	@;=p
w:lei	7Y5[
w:les	7R.i
w:less	_P@G
w:let	a=X@
w:letter	DZ?O
w:lettre	aELA
w:letzten	9;;q
w:ley	I_8M
w:lift	JEBe
w:ligne	;ENf
w:like	I@aF
w:limite	71?x
w:list	]W[9
w:livraison	V2If
w:llave	J@L[
w:llegado	aKHC
w:lo	WH-Y
w:location	>C[P
w:loi	>ODZ
w:long	^J<M
w:look	EC9o
w:loopt	Z;TK
w:looptijd	ZFm-
w:lopende	^HV?
w:los	/Y.a
w:luego	C?>f
w:länger	R?BY
w:läuft	S>ZH
w:m	<K[O
w:ma	PW9M
w:maand	MI?a
w:maar	dAY8
w:macchina	a@FP
w:mag	DDEa
w:mail	mM>9
w:make	A74q
w:mal	P=H[
w:mancanza	B[2Y
w:massimo	A7?p
w:matter	BKDd
w:may	1?@|
w:me	mX>3
w:medico	DA0t
w:meer	T3=j
w:meet	=GAk
w:mehr	a;RH
w:meld	<?;l
w:melden	;%E{
w:member	aE>P
w:meno	a@;L
w:merci	c^<9
w:mes	7AEo
w:mese	?C9k
w:met	U-PU
w:metton	LmL1
w:mi	e9Q;
w:miete	ZH>O
w:mijn	YE^;
w:mindesten	G=Be
w:mindestlaufzeit	NFj4
w:minimum	9KZT
w:minsten	[<6Q
w:mismo	J6UW
w:moet	X?>^
w:mogen	R6BY
w:moin	[3CU
w:mois	ZU^6
w:moment	-B4{
w:momento	.FBr
w:month	O?B[
w:mora	57Le
w:more	aF9K
w:move	B>Eh
w:moyennant	U@NP
w:muss	a7<Q
w:más	8H3n
w:máximo	=@:q
w:médiateur	JBHa
w:médiation	LHEa
w:médical	FI?g
w:même	JAFa
w:mínimo	S>aF
w:möglich	GBEa
w:n	RfO5
w:n'a	G>VU
w:n'est	Z@BN
w:na	>S<a
w:nach	-c+Y
w:nada	J[Z?
w:nadat	GdI?
w:natural	Qe0C
w:ne	J.8m
w:need	Z@8O
w:nel	<[5T
w:net	?r04
w:netto	>a7F
w:neue	<FCl
w:new	-:]S
w:next	CB;h
w:ni	;]:O
w:nicht	cHHE
w:niente	<C>j
w:nieuwe	SH=V
w:no	^>PJ
w:noch	8/Hq
w:nog	.a*a
w:noi	J?=b
w:noleggio	U?YI
w:norma	H@<m
w:nos	WZ@I
w:nosotro	5=Gk
w:not	a_=@
w:noth	QE4]
w:notice	[E2V
w:notifica	AbBD
w:notificación	MR?S
w:notification	L;Je
w:notre	;W:Y
w:nouveau	8G;n
w:nouvell	EK@g
w:nuestra	TV>L
w:nuestro	KbJB
w:nuevo	[04b
w:number	VF@W
w:numéro	H?[P
w:nuove	8LEh
w:nuovo	=D?j
w:nächste	dWC>
w:o	XU:P
w:obra	?;5p
w:oder	^7;b
w:off	:,Zd
w:offert	C:RV
w:office	eAH?
w:oggetto	>8jA
w:ogni	F:0u
w:ohne	VbJ=
w:old	EF;l
w:oltre	9a6K
w:om	3U9Y
w:ombudsman	HFJd
w:on	K6XV
w:once	@M@^
w:online	4BCo
w:only	?@^H
w:ons	a,OO
w:onze	T?QO
w:ook	B=4m
w:op	OBe@
w:open	AB;k
w:opgezegd	=H;h
w:opnieuw	=C7q
w:opzeg	dKA>
w:opzegg	aJ=I
w:opzeggen	i7:@
w:opzegtermijn	L3>a
w:or	eZK9
w:other	a@<E
w:otro	a5QI
w:ou	Ek-G
w:oud	JJ8i
w:our	1QM_
w:out	J7Ha
w:ouvrabl	B:Bi
w:ouvré	G19o
w:over	OT9X
w:overeenkomst	DGeB
w:overmaken	LaN?
w:p	>FR^
w:paga	^0?Y
w:pagamento	6b:J
w:pagar	Hn<5
w:pagare	IaCB
w:pago	<K<a
w:paid	=U7W
w:paiement	<N=Y
w:par	dMV;
w:para	[a5E
w:park	;?Bm
w:part	X<KP
w:parte	U5YK
w:partei	UaFB
w:parti	WA<V
w:partir	AJDa
w:partire	HBCb
w:parviendra	D>Ji
w:pas	I,De
w:pasado	C>RY
w:pass	K<Ei
w:passé	Cd:L
w:payable	DwC(
w:payment	@X;R
w:pendant	;3Lf
w:per	a)HU
w:period	]OV=
w:periode	aG?L
w:periodo	^@UE
w:permanencia	1@gK
w:pero	=:Jb
w:person	=E>o
w:petit	HE7h
w:peut	1.I{
w:piano	<?:l
w:più	?_DP
w:plan	QS;T
w:plazo	FLm:
w:please	Nq>7
w:plus	F=?g
w:podrá	D3V[
w:poli	Y=WI
w:por	i:T<
w:porque	_bX4
w:possibile	BLHa
w:possible	;FBl
w:possono	=?Gg
w:posto	O^3K
w:potenza	LAIe
w:pratica	JAIc
w:preaviso	f:6D
w:preavviso	a=AE
w:premie	D69n
w:premium	<COa
w:première	FCFa
w:prend	HBGf
w:presentar	F9?m
w:presente	3q2;
w:previo	a;=I
w:prezzo	8DKc
w:prij	aH@H
w:prima	W9?T
w:primero	C=:m
w:primo	[8;Z
w:prix	@EQZ
w:prorogato	TH8_
w:prorrogado	XKa=
w:prossima	bFBB
w:provider	CHEd
w:provision	>QHW
w:prueba	G>RX
w:préavi	o-+D
w:présent	F@N^
w:présente	KnK1
w:prévenir	4FDn
w:próximo	Sd[5
w:ps	?Ci;
w:pued	5AAp
w:puede	7H6n
w:pueden	EJGa
w:puis	?TTN
w:put	>X:S
w:può	3L>h
w:pérdida	J@L[
w:période	9>]U
w:qr	LjL6
w:qualsiasi	9JHg
w:quando	3W:^
w:que	J7R[
w:queda	E,bJ
w:question	g;@=
w:qui	g[P3
w:quien	aGCC
w:quindi	:X4W
w:quota	X[>I
w:qué	?ETU
w:raccomandata	ZWM?
w:rappel	7U?W
w:rata	@BDg
w:rate	V7XJ
w:rather	eMH<
w:reach	OU@S
w:read	BGFa
w:recedere	AABe
w:recepción	KdCA
w:rechnung	8iC>
w:rechnungsdatum	KlF4
w:rechtzeitig	:GDi
w:recibo	:a2N
w:reclami	I?Fa
w:recommandé	gNE<
w:recommandée	kFP2
w:reconduction	Q>PR
w:reconduite	XGa9
w:record	RV=Q
w:recour	=8Ck
w:reken	aaU5
w:rekenen	=WKO
w:remain	VI?U
w:remboursement	K:Ih
w:remplacé	IC:l
w:rendez	??Ih
w:rendu	=9Fk
w:renewal	5M>o
w:renouvelle	fG[7
w:renouvelé	TJ8W
w:renovación	R@?V
w:renovado	[E<U
w:rent	>O:f
w:rental	IABb
w:renueva	eGV;
w:repart	aIQC
w:report	A8Gm
w:reposición	O3Dc
w:rest	47VY
w:resta	?D9q
w:reste	F>Ej
w:return	M1Ag
w:richiesta	=7Co
w:ricorso	H1Bp
w:rien	85Bm
w:right	?a>E
w:rinnovo	K?]M
w:rinuncia	hKF:
w:ritardo	L<Bk
w:ritiro	a4CP
w:ruht	IDLb
w:runs	_OT?
w:règlement	VYW;
w:réception	NU8T
w:réclamation	G<Di
w:régler	AcBA
w:réponse	HCCd
w:résiliation	n@>7
w:s	e5[<
w:sa	QM@T
w:sagt	eLJ;
w:saisir	KC=g
w:salvo	_R@E
w:same	cF2L
w:sans	2JFh
w:sauf	b<OC
w:save	GJEa
w:scade	RCh6
w:scadenza	U5SO
w:schade	@<Dl
w:schreiben	HfD?
w:schriftelijk	s3>:
w:schriftlich	^?TD
w:scritta	I[X>
w:se	X;WK
w:seguro	@KYP
w:sein	ZA;T
w:seit	B>?n
w:send	HV?T
w:sent	DJIb
w:senza	@UVP
w:sera	KE(k
w:service	N@<a
w:servicio	TN8S
w:shall	JT@W
w:shown	MCCa
w:sich	S2RW
w:sie	YJ8T
w:siempre	=:Bm
w:siguient	:[:N
w:siguiente	R>;a
w:since	E;;n
w:sind	;EVZ
w:siniestro	B=>j
w:six	UM^?
w:so	Z@FQ
w:socio	dGV:
w:soin	K9Ih
w:soit	TaQ:
w:sola	?WGQ
w:solito	G8:o
w:solo	_9QE
w:somme	A_W?
w:son	^+9V
w:sono	6QaF
w:sonst	aV;D
w:sont	<Z9T
w:sospendere	CX@P
w:sous	MQ9W
w:souscrit	JLaB
w:später	@IDe
w:staat	WA9a
w:stand	E<?j
w:standard	cGI?
w:statt	D3T[
w:stesse	aMFC
w:still	IF@g
w:stillschweigend	aK=J
w:stilzwijgend	bFSA
w:stoppen	_BX<
w:stuurt	cABB
w:su	J>XS
w:sua	aB_?
w:subject	D>6l
w:sucesivamente	aL;U
w:suffit	aGIC
w:sul	hA1K
w:suo	SB5e
w:superada	HF8i
w:superior	?IWP
w:sur	OC3c
w:sus	KE>]
w:suspension	LB@_
w:suspenso	E@Fi
w:tag	DKEb
w:take	=,Nv
w:tard	MU/X
w:tardar	GC=b
w:tarif	SA:a
w:tarjeta	KGaA
w:tauschen	HEJc
w:tegen	Z<3W
w:tegenbericht	ZH>R
w:telken	[>KM
w:tell	I6@i
w:tempo	5UL[
w:ten	JN8]
w:tenemo	AHDe
w:tenzij	b>9L
w:term	JGp4
w:terme	a@a?
w:termijn	e>NC
w:termina	=8TX
w:terminate	<JKc
w:terug	E9Bm
w:tevoren	Z82Q
w:textform	]A9S
w:than	E<7n
w:thank	KI?e
w:the	L=Pa
w:them	FCGf
w:then	P@KV
w:there	Ua:I
w:there's	BMGd
w:they	a;3I
w:this	;[OQ
w:ti	>F=k
w:tien	A?ZL
w:tiene	3FO_
w:time	K[4R
w:toch	M<@e
w:told	;C?j
w:tomador	TH<S
w:ton	XBd9
w:took	HHaC
w:tous	L@Ff
w:tout	>51x
w:toute	Y9WF
w:transcurrido	Ka9M
w:tras	[:AU
w:trascorsi	D2?r
w:treinta	[?@P
w:tribunal	HP;^
w:tu	Q7_F
w:tutto	U4MW
w:término	aB[<
w:u	;[WI
w:uit	=?Mb
w:uiterlijk	TH;W
w:un	bU>B
w:una	G:Na
w:und	ZB_>
w:under	;DXT
w:unles	tH>5
w:uns	j-JD
w:unter	h=E>
w:us	U<;a
w:uso	MBe?
w:usted	DGDa
w:uw	N-M_
w:va	a9<W
w:vale	:RZJ
w:van	aPKB
w:vanaf	LQ1[
w:vanno	Q=>e
w:vanzelf	=?l8
w:vast	?<bG
w:vencimiento	ZcC<
w:vengono	G@Ch
w:verhuurder	7HDj
w:verlengd	cCQ=
w:verlengen	<IVV
w:verlängerung	>B6k
w:versement	?_BG
w:verser	HvD*
w:versé	B7Ej
w:vertrag	VQZ?
w:vertragsende	O@@b
w:verzug	@YJO
w:vi	XT^9
w:viene	W99]
w:vigencia	PAi7
w:vigente	:CXW
w:vigueur	II@b
w:vincolo	>DZL
w:visit	<FGi
w:vogliono	V@HQ
w:vol	Z:RS
w:voldoen	OkN5
w:volta	<F7q
w:vom	E*Qh
w:voor	S0[L
w:vooraf	JU9X
w:voorhand	hA9>
w:voortgezet	RG2a
w:vorher	O1DZ
w:vos	O/Bf
w:votre	[-cB
w:vraagt	=3Cu
w:vuole	hBO7
w:vóór	RI7^
w:wait	YH9U
w:want	jE<:
w:warn	PD@Z
w:warranty	IC>i
w:was	74Q]
w:we	U:6a
w:we'll	2V]L
w:weer	L;Ca
w:weg	DJAa
w:wegen	NDBa
w:weiter	E?Ja
w:weitere	KH?a
w:wenn	YO:Q
w:wer	P<8Y
w:werden	8O>e
w:weten	P6:Z
w:which	E:Qa
w:who	d[;<
w:wie	RK,Z
w:wij	?MH[
w:will	=NI_
w:winter	[Jf6
w:wir	?^9Y
w:within	:U=[
w:without	AW=W
w:wollen	gHI:
w:worden	K.3m
w:would	PH=Y
w:writ	c<CH
w:write	UY@I
w:written	dA<F
w:wurde	MBaC
w:während	JCHd
w:x	>I1h
w:y	H?aN
w:ya	N5LZ
w:year	tOK-
w:you	B<Ua
w:you're	LAaD
w:your	M=aH
w:zeggen	QW5Q
w:zeit	XZ:E
w:zelf	F<Hc
w:zich	N<;e
w:zij	TJ9V
w:zijn	X^5G
w:zit	SBb>
w:zonder	KD9d
w:zu	.]3[
w:zugang	<g>?
w:zum	qK7;
w:zur	7C>j
w:{x}	Q9jC
w:¤	0SOY
w:à	[]<G
w:ça	LV?Z
w:è	F9Jc
w:écrit	Q6RS
w:été	21]Y
w:être	G.Aw
w:überweisen	<bJC`,
};
