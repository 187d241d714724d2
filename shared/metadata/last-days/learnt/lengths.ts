// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04918,
  lines: `a:!	T(/m
a:#	0CR_
a:%	?.9w
a:.	E>Li
a::	1L#~
a:?	2ZPJ
a:a	QU=R
a:aan	2ORZ
a:ab	[bE8
a:ablauf	l:?B
a:abzug	MfF:
a:after	6I7o
a:agreement	XI@Y
a:ahead	b<9F
a:almeno	:LJd
a:als	65No
a:am	DMj?
a:anche	fK?B
a:and	<KVW
a:ander	RA;X
a:année	FLaA
a:ante	a)&S
a:aprè	-a(^
a:are	MD:e
a:arrive	DLi7
a:art	:QWR
a:as	FH<k
a:assureur	LLCa
a:at	1[WL
a:auf	ia;9
a:avant	a13O
a:avec	T=EW
a:avis	=:Dk
a:aviso	=?Am
a:año	@@[M
a:bank	IEMa
a:be	]L[@
a:before	[@/T
a:begleichen	LhL8
a:bei	_W?@
a:bezorgd	McN=
a:bij	>K>a
a:binnen	S2=b
a:bis	6Xl4
a:brief	da;7
a:but	GC=j
a:calendario	fa@5
a:cancel	TJ;V
a:carta	>REY
a:caso	L=Ba
a:ce	Eq;8
a:charge	FDGa
a:che	aMKG
a:chi	5KSX
a:ci	Xa5I
a:cirugía	FD:i
a:cliente	8HId
a:como	UA?^
a:compter	?ONX
a:con	/J9r
a:condition	HK@a
a:condizioni	@I<f
a:contract	VCa?
a:contrario	8a@V
a:contrato	@AXX
a:contratto	^]I?
a:così	EK?c
a:cover	CICe
a:cumple	HJk5
a:curso	eHK@
a:d'avance	aDV;
a:da	5fXJ
a:daarna	>Vj7
a:dag	SV[@
a:dal	:QLW
a:dalla	.W8]
a:dan	36Zd
a:danach	WX[7
a:das	eb97
a:dat	K9ST
a:data	U_T8
a:date	PaL@
a:de	Ua8O
a:del	O^?I
a:della	]f4:
a:delle	8HEh
a:demeure	B<Kj
a:den	gOD?
a:der	X[1H
a:des	aV9H
a:desde	;cBH
a:despué	I;UT
a:deze	EyD)
a:di	a<AQ
a:die	W"@p
a:dies	EgH<
a:disdetta	6G_N
a:do	[K@L
a:don't	JDBe
a:donc	T9:d
a:door	GDdB
a:dopo	X==X
a:droit	D>SZ
a:due	I55p
a:durch	HIEb
a:dénonciation	6JPa
a:día	?a?K
a:each	?SOU
a:een	>1]Q
a:ein	E76k
a:einddatum	SGc@
a:einde	ZB>L
a:eine	>AAj
a:einer	=GGj
a:either	CNGa
a:el	Ha[@
a:end	A?VY
a:ende	aHOA
a:ending	CHh;
a:entro	;>0v
a:er	OHbB
a:erbij	5CZP
a:erhalt	LjM7
a:es	B6Md
a:est	:aXE
a:está	;G[O
a:euro	1ae9
a:expir	[LZ?
a:fall	>FVT
a:fattura	HaAD
a:fecha	Y4AT
a:fee	FHJb
a:fin	j=E=
a:fine	iLJ7
a:for	>FZQ
a:frist	Z;HN
a:from	7FAj
a:fällig	@bDC
a:für	a>SJ
a:garantie	E@7l
a:geen	G;?h
a:gekündigt	fI:F
a:geschlossen	EIl2
a:go	DKMa
a:grati	HA;j
a:has	G@OX
a:hasta	55ZW
a:have	G<@o
a:heeft	FCIc
a:het	[L@N
a:hábil	5Y6X
a:if	G5Ke
a:ihnen	DCCf
a:ik	8HXV
a:il	;TWN
a:im	]+2T
a:in	a-FS
a:intende	[MX:
a:is	[VS>
a:issue	K_e2
a:it	P:IZ
a:it's	[G]>
a:its	M@Db
a:je	MH0^
a:jour	@]AO
a:kann	<^DK
a:km	IDCg
a:kündigen	a@CJ
a:l'avance	a>AL
a:l'envoi	@c>C
a:l'échéance	cW;?
a:la	VU+V
a:lang	7.ZO
a:las	7C:u
a:last	SI?Y
a:later	7BBp
a:laufzeit	aMIB
a:lavorativi	J2Am
a:le	IHdD
a:least	?NAf
a:leave	4GQ[
a:les	a[?=
a:letter	?QHY
a:lettre	aLT=
a:ley	CCIg
a:lo	WQ+a
a:loi	B3Dm
a:los	?14|
a:mail	YaO<
a:may	FB@i
a:me	BA6j
a:melden	D0Ks
a:mes	9JGk
a:met	V<^D
a:mit	C9Za
a:mogen	FCCe
a:moin	VI:X
a:mois	>@dD
a:moment	BH6l
a:month	FGDd
a:move	IDIa
a:más	5W(d
a:na	9R1a
a:naar	K?2i
a:nach	:[:S
a:nadat	HbI@
a:natural	9i2H
a:ne	SB1e
a:netto	Fa?I
a:new	DJCe
a:niet	B3TY
a:nieuwe	SJ=U
a:no	N.:d
a:nos	:a?T
a:notice	7M*u
a:notification	L9Je
a:nous	SP'_
a:o	XW)V
a:oder	W0Ki
a:of	TK>Y
a:off	HE>h
a:ohne	E^[8
a:on	<.Ng
a:ons	O86i
a:onze	@S?b
a:op	^<k2
a:open	DF=g
a:opzegtermijn	NB=Z
a:or	fD@A
a:otro	Y@a>
a:ou	Ha>H
a:oud	LJ8e
a:our	@EP[
a:out	a?TE
a:ouvrabl	H>Hc
a:ouvré	=19z
a:par	PFa@
a:para	8e4R
a:parti	>MKb
a:party	CNGa
a:pas	N<2i
a:payment	EV@S
a:pec	FI;d
a:per	T'I]
a:period	aLZ8
a:período	_N_8
a:peut	J;Bm
a:plus	/>Ep
a:por	c.];
a:preaviso	aG<G
a:preavviso	iF:;
a:première	IAId
a:presente	FxB'
a:prima	b<)P
a:prior	gIJ:
a:prix	KI?c
a:préavi	S?<Z
a:présent	H@Af
a:puis	G?UV
a:può	;>;o
a:que	0SGe
a:qui	Zb@9
a:raccomandata	8IFh
a:rate	@EdA
a:recepción	IgF;
a:rechnungsdatum	NaM@
a:recibo	JeC?
a:reconduction	<HZQ
a:reconduit	TLa>
a:rekenen	@YLK
a:renew	ZS^8
a:renewal	ME?^
a:rental	BKEd
a:rinnova	IKbH
a:rinnovato	[MX:
a:réception	Ea>O
a:s	[@7V
a:salvo	/HGp
a:same	<I7o
a:sauf	3HVa
a:scadenza	h6KB
a:schreiben	GhK7
a:schriftlich	lBR5
a:se	IQm8
a:sein	iHD;
a:senza	;a]?
a:sera	VJ:]
a:service	DJGc
a:shown	DGFe
a:si	Y.UL
a:sich	Y9i9
a:sie	L5TV
a:siempre	>@Ej
a:siguiente	XJ>R
a:sin	V_P;
a:since	H?;l
a:sofern	6JXS
a:solo	R@UL
a:son	V@8a
a:sospendere	LFGa
a:spätesten	@aAI
a:stilzwijgend	RLg3
a:su	aRIC
a:sul	fGB@
a:superada	HG:g
a:sur	H?9l
a:tard	>L;g
a:tegen	WJ5W
a:tenzij	2KAl
a:termina	?BXM
a:termine	MDe>
a:terug	H5Dm
a:tevoren	^97K
a:than	8KIi
a:that	c3=M
a:then	JDaC
a:this	4bRE
a:tien	GE>i
a:time	FE<m
a:to	V9XM
a:tot	GGa@
a:u	-FCn
a:um	XCa8
a:un	aY@=
a:una	5=8x
a:und	JD{&
a:unles	'ELn
a:uns	O?SP
a:us	J25n
a:usted	@9>u
a:uw	b:PJ
a:va	[=WI
a:van	_SI@
a:vanaf	GY<P
a:vencimiento	e]68
a:verlängert	KCbA
a:verlängerung	OJ@U
a:via	d?DA
a:von	<0Ra
a:voor	T1aB
a:vooraf	L>9a
a:vorher	U38U
a:votre	[7HO
a:vous	@Q8b
a:we'll	K;Ij
a:wenn	;L@i
a:weten	L:;]
a:wieder	XaQ>
a:wij	=9Br
a:wir	]S=H
a:wird	S5F]
a:with	PU8S
a:without	KH>g
a:worden	Z0<^
a:wordt	V]N?
a:writ	OD;Y
a:written	LE=_
a:x	H53q
a:y	8;cS
a:ya	B6Hd
a:year	eKD=
a:you	=2Nk
a:your	NP)a
a:zijn	TW<J
a:zu	6gAG
a:zum	oRA6
a:{x}	H-~7
a:¤	%HMe
a:à	?JaN
a:ça	IE5k
a:è	P/L]
a:être	K:Gj
aa:# #	MO6^
aa:# %	D%;}
aa:# euro	2Ri>
aa:# km	KHDb
aa:# {x}	LC3m
aa:# ¤	1<[Y
aa:. #	K1^Q
aa:a #	@>=n
aa:a la	dQD@
aa:a partir	F:TV
aa:aan vast	BIDd
aa:ahead .	V?AR
aa:al {x}	FDaC
aa:am {x}	EIk7
aa:an .	7D?q
aa:ante .	Y>=M
aa:ante de	R?HT
aa:anticipación a	lLK2
aa:aprè la	CZ>P
aa:aprè mise	B>Kh
aa:art .	=:[Z
aa:at the	>a6Q
aa:at ¤	NM@b
aa:au moin	aKAD
aa:au plus	@Q=c
aa:avant .	;;?j
aa:avant l'échéance	cJCA
aa:avant la	S>@V
aa:avant le	BIBd
aa:avant son	aNFE
aa:before {x}	bNH=
aa:begleichen .	LgM9
aa:bij u	LaZ>
aa:bis {x}	ADk8
aa:brief bij	N_N@
aa:dagteken .	N=Nc
aa:date .	eJCO
aa:date of	ElG4
aa:de #	Ged2
aa:de dagteken	M<Nf
aa:de garantía	ICFg
aa:de la	BM<^
aa:de las	<JFg
aa:de preaviso	bH>E
aa:del {x}	N7R[
aa:della presente	JlF3
aa:della scadenza	fKL:
aa:der laufzeit	aMIB
aa:desde el	=hQ8
aa:deze brief	JjL6
aa:di preavviso	iF::
aa:dies schreiben	GhK7
aa:du {x}	M9@e
aa:e così	EL@a
aa:e si	DLl5
aa:einde van	XK?M
aa:einer frist	CN;i
aa:either party	CNGa
aa:el {x}	,.s>
aa:en demeure	B<Kj
aa:en el	R8>a
aa:ende der	iKG:
aa:er nicht	9L@i
aa:es nicht	CN;h
aa:fecha de	[4JY
aa:gekündigt wird	gNL9
aa:hasta el	:?XT
aa:het einde	ZB>L
aa:hábil .	I7Em
aa:hábil siguient	N2Mo
aa:il {x}	6Oi9
aa:in textform	aEJE
aa:invoice .	MbL=
aa:jusqu'au {x}	IKd<
aa:l'échéance .	T>@W
aa:la date	8WCV
aa:la fecha	[4JY
aa:la fin	b?BG
aa:la ley	DDIe
aa:la notification	L9Je
aa:la recepción	LfM;
aa:la réception	JY?P
aa:las part	@MIb
aa:lavorativi .	H@Df
aa:le {x}	BKo2
aa:met {x}	=JaC
aa:mise en	B<Kj
aa:mit einer	?N:k
aa:moin avant	cLH:
aa:más .	@HGd
aa:na de	DW@P
aa:na het	I9He
aa:nach der	<RHV
aa:nach rechnungsdatum	NaM@
aa:nach zugang	HcF>
aa:nadat deze	LeM:
aa:netto .	KrK.
aa:nicht mit	DN<h
aa:nicht {x}	?M@d
aa:notice .	:VBa
aa:notice before	CIIa
aa:notifica .	J<Ig
aa:of this	AcH@
aa:of {x}	@TVQ
aa:ohne abzug	MfF:
aa:on the	@J;i
aa:on {x}	E7YX
aa:op de	A@La
aa:op {x}	<@m6
aa:ouvré .	EB@j
aa:para cirugía	FD:i
aa:partir de	K7Fk
aa:plus .	:EIi
aa:plus tard	?N>d
aa:preavviso .	jK>8
aa:presente .	JiG6
aa:prima della	iG??
aa:prior to	gKK9
aa:que se	RGe8
aa:que vous	8D=q
aa:ricevimento della	LiH7
aa:rinnovato per	aNU<
aa:salvo disdetta	@MDc
aa:salvo que	>LGe
aa:sauf dénonciation	<MCd
aa:scadenza .	gD>>
aa:schriftlich gekündigt	aMCF
aa:se termine	TKa:
aa:sein .	bMI?
aa:si intende	[MX:
aa:si rinnova	IKaJ
aa:suivant la	@LL^
aa:termine le	TKa:
aa:terug .	L<Me
aa:the date	CuC+
aa:the end	EJ>e
aa:the same	?I9k
aa:this letter	@;Jm
aa:to the	SG?[
aa:to {x}	CLe<
aa:unles you	AMCd
aa:van de	]V8H
aa:van tevoren	];:L
aa:vast .	BIEb
aa:vencimiento .	a<AJ
aa:verlengd .	OJ4g
aa:voor de	cFLA
aa:voor het	YI@K
aa:vor ablauf	gL??
aa:vor ende	aMKB
aa:votre assureur	LLCa
aa:wenn er	=MCe
aa:werden .	;JJh
aa:wird .	a9HN
aa:written notice	OG@Z
aa:y se	?Km>
aa:zu begleichen	LhL8
aa:zum ende	aNKA
aa:zum {x}	^KY8
aa:{x} .	L6{+
aa:{x} ;	CIi9
aa:{x} and	DJg9
aa:{x} e	KId@
aa:{x} notice	=K7n
aa:{x} prima	=L;j
aa:{x} vor	BNBa
aa:¤ #	4GJa
aa:à l'avance	a>AL
aa:à partir	IR;V
b0:#	K07p
b0::	YcL9
b0:a	+^0_
b0:about	>B@m
b0:after	CP7a
b0:al	KFCd
b0:alle	;=4t
b0:almeno	^?=M
b0:als	-8<w
b0:altri	0V+e
b0:and	@CAh
b0:another	CJ3r
b0:aprè	C=>j
b0:auf	GIi5
b0:avez	CO9a
b0:binnen	4b.S
b0:bitte	@aKR
b0:by	<ICi
b0:cada	??.w
b0:con	X3&Z
b0:d	KR6]
b0:da	;V5_
b0:dan	DV4X
b0:das	bMM@
b0:depui	H=6l
b0:di	0HgI
b0:dopo	@6?u
b0:dura	?@i<
b0:durante	A>9s
b0:durée	D>q.
b0:duurt	EDe=
b0:en	7&/~
b0:entro	7]/W
b0:every	FF:k
b0:for	-=[Z
b0:further	6c5N
b0:für	29aM
b0:garantie	NK=e
b0:hasta	IGIb
b0:have	AD@m
b0:höchsten	BEBi
b0:in	7M+n
b0:innert	FdA>
b0:is	>0T[
b0:jeweil	2GOa
b0:jusqu'à	BELa
b0:kündigungsfrist	jC86
b0:last	>B8l
b0:laufzeit	=<ZI
b0:least	]?@P
b0:les	:a:Q
b0:los	8Q1^
b0:me	mLI2
b0:met	A<Be
b0:mindesten	I@Db
b0:minsten	V>9W
b0:mit	Z;.R
b0:na	F;VT
b0:nach	J;Hi
b0:net	Dm1:
b0:nicht	jMJ7
b0:noch	F?9m
b0:nog	6d/L
b0:of	7McD
b0:ogni	BF1r
b0:on	9GGj
b0:ons	bKa1
b0:opzegtermijn	V8=Q
b0:otro	1C8x
b0:over	JI:h
b0:pendant	@8Cj
b0:per	",[[
b0:por	':V]
b0:pour	%:^Z
b0:primero	HBAg
b0:sous	?Q<[
b0:spätesten	aD@K
b0:term	D8u)
b0:than	LB>a
b0:tiene	DACj
b0:to	F=>n
b0:tot	I:?f
b0:trascorsi	G9Ah
b0:twelve	@HYM
b0:u	P:9f
b0:uiterlijk	aC>F
b0:um	/C@o
b0:vale	?=aF
b0:van	O<ZO
b0:von	KQ<V
b0:voor	5<XQ
b0:weer	?D8m
b0:weitere	AHDg
b0:wij	CKHa
b0:wir	2;1{
b0:within	>W;X
b0:you	[9b;
b0:{x}	P7aC
b0:à	:m3:
b1:#	;<;p
b1:%	K?1q
b1::	=AJc
b1:;	MCKa
b1:aan	Z5=c
b1:abonnement	FJi6
b1:account	YH;Z
b1:agreement	HIi7
b1:al	^F>S
b1:at	[=4X
b1:bedrag	LjK6
b1:cancel	aNIA
b1:conclu	EKg8
b1:contrario	fML9
b1:contrato	@LaE
b1:dan	CE<i
b1:dans	;[?N
b1:dat	[[@@
b1:de	NH<^
b1:den	DEGe
b1:despué	IBEf
b1:di	bA>H
b1:duración	GGj6
b1:durata	??|%
b1:durée	?L<j
b1:délai	F^=K
b1:en	OX<M
b1:es	=Bi>
b1:est	[L?M
b1:extend	<JEf
b1:for	4D.~
b1:frist	OO8V
b1:garantía	MLDa
b1:give	P<CY
b1:heeft	FV;U
b1:in	H02g
b1:innerhalb	;QAX
b1:is	LBaD
b1:ist	>WDR
b1:je	G@[P
b1:jeweil	:HTZ
b1:la	<:YU
b1:le	baQ6
b1:les	:MId
b1:less	eLL<
b1:lo	bHLA
b1:los	Bf9C
b1:länger	ADHe
b1:mehr	?CIe
b1:moin	8=8s
b1:momento	?JI_
b1:more	FGFe
b1:más	?>;r
b1:nous	a?AI
b1:of	=L>i
b1:om	FW:a
b1:op	QIg7
b1:opzegtermijn	/LHp
b1:payable	JmF3
b1:per	L98g
b1:più	E83s
b1:plazo	:Fj<
b1:plus	L38d
b1:por	;HZR
b1:preavviso	PH=Z
b1:préavi	W>7S
b1:que	]<7Q
b1:renew	8I8v
b1:repart	CK9j
b1:report	E@Kb
b1:rinnova	BN?e
b1:se	L3;e
b1:sich	4H9o
b1:sie	b6AG
b1:sont	E?Bd
b1:ten	V?FU
b1:term	Bi[2
b1:termijn	aBTD
b1:termine	:M:a
b1:the	N>0f
b1:to	aKIB
b1:u	Kh/D
b1:um	7I=n
b1:up	D8Ta
b1:verlengd	9L]K
b1:wieder	@FCh
b1:wij	BEJa
b1:wir	D8<n
b1:wird	L7YX
b1:writ	I@Md
b1:ya	AIAh
b1:you	I9N^
b1:{x}	R;f:
b1:¤	IO3a
b1:à	]A<Q
b2:#	<a"g
b2:%	J]b8
b2::	7"Oo
b2:;	2CWf
b2:and	7QQS
b2:are	HW9[
b2:au	OY:P
b2:be	@OCZ
b2:da	A<?n
b2:dat	B>@k
b2:del	V@_@
b2:di	UL7U
b2:die	H1P]
b2:dit	?bLO
b2:door	?L@g
b2:du	@<Dl
b2:e	@b6H
b2:een	[9JS
b2:eine	=ZMP
b2:el	:BEi
b2:en	>e0Q
b2:er	@>XU
b2:est	<4iH
b2:for	7<&~
b2:in	943~
b2:is	9RJU
b2:ist	LeZ4
b2:it	OD:c
b2:je	Ud8B
b2:krijgt	?AGe
b2:kunt	GDMc
b2:le	,JU_
b2:more	ICIa
b2:no	?D;i
b2:non	KS6X
b2:notice	eH@>
b2:of	R:R[
b2:on	?F:o
b2:op	:F3p
b2:period	AL?e
b2:please	YfJ6
b2:por	U;+_
b2:que	a?>M
b2:renew	BNGa
b2:se	/QTT
b2:sera	?DCf
b2:si	27Wa
b2:sich	6L>r
b2:sie	PC:]
b2:te	PS=S
b2:term	?9Qa
b2:to	3W6]
b2:una	X2aF
b2:unles	bLM>
b2:uns	gAH>
b2:va	<L8f
b2:vanno	J@H_
b2:verlängert	=KBe
b2:von	F?Jc
b2:vous	<c0K
b2:wordt	IJi5
b2:y	BY8T
b2:you	Q1[[
b2:your	D4Cl
b2:{x}	TJ/d
b2:¤	GV5[
b2:à	G,Ma
b2:è	3:Cn
b:!	FIDa
b:#	7V[L
b:%	;RQQ
b::	5F^V
b:;	@PF^
b:a	[^K>
b:aan	SO:Y
b:aangegaan	GLh8
b:ab	8X<Z
b:ablauf	;JJi
b:abo	Z@WD
b:about	L59l
b:account	XV6N
b:afbetalingsplan	EGDe
b:after	8Q?_
b:agreement	HCl9
b:al	8>'x
b:algemene	I>[N
b:alla	988w
b:alle	Q<-m
b:almeno	[?<Q
b:alor	?5cE
b:als	a/4Z
b:altri	?U*a
b:an	<LTU
b:ander	WF>R
b:annuo	II6f
b:another	>J3t
b:ante	338|
b:antelación	iB5=
b:any	UG@S
b:apply	8IIh
b:aprè	<I7g
b:are	4P/l
b:arrendamiento	HKbD
b:arrendatario	aDIK
b:as	aIBD
b:ask	<MJf
b:así	9G:n
b:at	f0/N
b:au	WK>R
b:auch	RhW5
b:auf	0HaQ
b:automatico	]F;L
b:automatisch	NK9e
b:automáticamente	OI3h
b:aux	LE5l
b:avant	AC?j
b:avanti	^F>P
b:avec	aYS<
b:avez	<JaJ
b:avis	_<DJ
b:aviso	Q@CZ
b:avviene	@X=S
b:avviso	6IFj
b:back	<=>q
b:bailleur	BICd
b:baja	P>5V
b:bank	EEBe
b:be	:GP^
b:been	FE0o
b:before	>LIe
b:bei	I3:l
b:betaal	NeM;
b:betal	KcL?
b:betrag	GjJ;
b:beträgt	EDdB
b:bewaar	GE;j
b:bezwaar	M9Mh
b:bij	=FOY
b:bill	@aGF
b:binnen	4b.U
b:bis	G><k
b:bitte	EW<U
b:bleibt	?E:n
b:blijft	<=5s
b:blijven	F@<j
b:bond	G=Gc
b:brief	iAA<
b:c	BJFe
b:cada	>>Ck
b:can	;>VV
b:carencia	CC5m
b:carri	GMDc
b:carry	AMKc
b:carta	eIEA
b:carte	B6An
b:cas	A9Em
b:caso	a59V
b:ce	aE<T
b:certificat	HI>h
b:change	>JHg
b:chaque	ZV6S
b:charg	F8Cm
b:chi	pR,8
b:ci	VZ,I
b:claim	IFId
b:client	UR9V
b:cliente	G?5c
b:cobertura	@=8q
b:come	8=W[
b:como	7;YZ
b:complaint	K?Jc
b:compte	U>BZ
b:comptez	I?Aj
b:comunica	jI>9
b:con	g@L?
b:conclu	DKh7
b:condition	XVQ@
b:congé	aG@G
b:conservé	EDCa
b:continu	^K:I
b:contract	QT[?
b:contrario	kJK5
b:contrat	D>aL
b:contrato	28ZY
b:contratto	4?aP
b:courrier	LF@X
b:cuenta	G@De
b:d	IM5a
b:da	UJ/a
b:daarna	CU,^
b:dal	9;Ua
b:dan	VE6X
b:danach	79Pa
b:dann	KZ5Q
b:dans	FU6U
b:dass	>@VW
b:dat	eS)D
b:daten	J@Ib
b:de	8QRZ
b:del	L.Va
b:della	J?>e
b:delle	eBT:
b:dem	a7ZK
b:demeure	GbGC
b:dentro	9T5Y
b:denuncia	G2<l
b:deposit	H?Hg
b:deposito	IG@c
b:depui	N96l
b:der	7<Qf
b:derzeit	IEBc
b:des	H5@i
b:descuento	Dc7I
b:desistir	FKCc
b:despué	;?9t
b:deuda	M@Ah
b:deux	U79i
b:deve	^6HT
b:deze	E@WW
b:dice	aG:L
b:die	?CN]
b:disdetta	c@NA
b:dispone	Hl>7
b:dit	?H?b
b:doce	LHd=
b:doen	CE<g
b:doet	bKEA
b:doit	_2Dc
b:donné	d@>F
b:door	7C7t
b:dopo	:.V]
b:dos	K>@h
b:droit	>@aP
b:dura	<:dD
b:duración	A@s/
b:durante	?>4v
b:durata	38t4
b:durch	=;Im
b:durée	:8r4
b:duurt	?Bl8
b:défaut	QcI?
b:déjà	GDGc
b:délai	QW0X
b:día	9BEm
b:een	^??U
b:eerste	N>YJ
b:ein	5^6W
b:eine	CkG>
b:einer	a?CM
b:einhaltung	gHK:
b:elke	@=9s
b:elle	b<JE
b:en	LV1Z
b:ends	QI;X
b:ensuite	SA1a
b:entenderá	?MDf
b:entro	7a.T
b:equipo	F8S_
b:er	W:DX
b:es	Y<a=
b:escrito	aG>B
b:ese	BG=l
b:essere	?@Gk
b:est	A0W_
b:esta	G1Td
b:et	UN;V
b:etwa	@HEg
b:euro	:SMR
b:every	DE9m
b:fall	m6>:
b:fare	@REW
b:fermo	HI?f
b:fino	4?;q
b:for	9<Td
b:frai	@aJR
b:free	8HEn
b:frist	NO7W
b:from	_E@I
b:further	Sb4F
b:für	0CT^
b:gaat	=CNZ
b:garanti	K=Ai
b:garantie	IA7l
b:garantía	JB<j
b:geef	=BIh
b:gegen	G8Kl
b:geht	fG=B
b:get	?DFd
b:gilt	4;^R
b:give	S7>X
b:giving	@LLc
b:graag	^;=N
b:grati	JIHa
b:ha	7=^Q
b:haben	?6Mb
b:hace	:.<y
b:had	^:@M
b:has	a;CQ
b:hasta	6B?s
b:have	a53X
b:hebben	@A^I
b:heeft	Gb[9
b:hiermit	DhZ2
b:hire	=H^H
b:huur	7KHa
b:huurder	J>Ca
b:höchsten	ADBj
b:ihnen	5Z9W
b:ihr	^@LE
b:ihre	?H9j
b:ik	^>WC
b:im	>a@H
b:impayé	?]IJ
b:inachtnem	fI:@
b:initial	DHd>
b:innerhalb	8a@N
b:innert	FdA>
b:internet	EaV=
b:into	Z?FS
b:invitiamo	NeJ:
b:is	:NLZ
b:isn't	OaG@
b:ist	5^YF
b:it's	I?9n
b:jederzeit	8GAk
b:junta	aIHC
b:jusqu'au	O@5]
b:jusqu'à	BELa
b:kan	V<6X
b:kann	X>EO
b:keep	EHa@
b:klachten	J/Ep
b:kommen	aaK:
b:komt	DE=i
b:krijgt	/e6R
b:kunnen	CIFa
b:kunt	>>Dp
b:kwijtscheld	N<Kg
b:können	P2Ac
b:kündigung	ND5Z
b:kündigungsfrist	e@7C
b:l'abbonamento	;A[M
b:la	4VK]
b:laat	W;AS
b:las	JG)h
b:last	;<aM
b:laufzeit	K7c@
b:law	B@[P
b:le	ML?Z
b:least	_=>M
b:leest	9Hp0
b:lei	9B6q
b:les	4S1e
b:less	hBJ?
b:lettre	[H>L
b:like	RE_@
b:livraison	H5Mk
b:lo	HB.f
b:long	aMAE
b:look	KL:f
b:loopt	:AUW
b:looptijd	FHl4
b:los	3Y#a
b:länger	ADHe
b:läuft	0EbL
b:maand	AMJb
b:maar	pG_*
b:mail	j51D
b:mancanza	a^C?
b:massimo	DABf
b:may	9ADo
b:me	o5;<
b:mediante	jLL8
b:meet	@GAi
b:mehr	[@VF
b:meld	H@>k
b:melden	FAJa
b:member	aIGD
b:meno	aKFA
b:merci	XbE;
b:met	V6HT
b:mezzo	iLE8
b:mindesten	I@Db
b:minimum	:@aG
b:minsten	V>9W
b:mismo	T?YJ
b:mit	[J)S
b:moet	aY<G
b:moin	[42X
b:moment	1GIr
b:momento	2GFl
b:month	CJGb
b:more	E?Bi
b:muss	]<>P
b:must	aN>J
b:más	I46m
b:máximo	FB@j
b:médical	GJ>g
b:mínimo	U?]A
b:nach	,S4f
b:nada	V;CU
b:ne	Z6NQ
b:net	Dm1:
b:neue	?GBj
b:new	5>[Q
b:next	RG<X
b:nicht	iF@B
b:niet	^S0J
b:no	j"AM
b:noch	X=JV
b:nog	6a-U
b:noi	JECa
b:non	VS@L
b:nos	_W;E
b:nosotro	?FR[
b:not	^W<F
b:notice	nD=4
b:notificación	eLK?
b:nouveau	<H:j
b:nouvell	JL@b
b:nuevo	H=Am
b:nur	P7bE
b:obra	F=9l
b:oder	^X>C
b:of	Z<_B
b:off	>0^]
b:oggetto	EFm1
b:ogni	@E1u
b:ohne	8a-^
b:oltre	>VDU
b:om	BH3d
b:on	?JFa
b:once	A6At
b:ons	]7XB
b:onze	C7YQ
b:ook	;;9s
b:op	FADc
b:opnieuw	EH;e
b:oponerse	gNM8
b:opzegg	_L>L
b:opzeggen	gD??
b:opzegtermijn	F78b
b:otro	c?3I
b:ou	MN7Z
b:our	?TLV
b:out	MA>a
b:over	885|
b:overeenkomst	8HgA
b:pagamento	Ef@=
b:pago	Fc@B
b:paid	GcAC
b:paiement	?OAU
b:par	lN'D
b:para	eD-Q
b:part	Y@;O
b:parti	aJIB
b:partir	B?@l
b:parviendra	F@Ig
b:pas	W6PO
b:pasado	I@Je
b:passé	Hd<J
b:pay	K@Gc
b:payable	ItE,
b:payment	ES@R
b:pec	jC;?
b:pendant	@6@n
b:per	X9LS
b:periode	SI6a
b:periodo	0AQ[
b:permanencia	?Cm6
b:peut	*:A~
b:piano	IB9i
b:plan	EECb
b:plazo	HOo3
b:please	DkF@
b:plus	V4-a
b:podrá	<=En
b:poi	E@RX
b:por	T8YL
b:possible	=HAh
b:possono	AEKb
b:preaviso	aECB
b:preavviso	DE8e
b:presente	@Q>[
b:prezzo	=FM]
b:prima	A?Na
b:primero	HBAg
b:prorroga	UG7W
b:prorrogado	FLDc
b:préavi	o8(>
b:prévenir	4FBm
b:prórroga	gDH?
b:próximo	[e==
b:pued	<CBh
b:puede	H7@h
b:può	:7<s
b:périod	HJBa
b:qualsiasi	>IHb
b:quando	;JAf
b:que	[4MO
b:queda	7;^M
b:qui	_=VB
b:quien	;LIh
b:raccomandata	cZE7
b:rate	Y;4a
b:recedere	9EJk
b:rechnung	CeF?
b:recibo	AX=T
b:reclami	L@Ed
b:recommandé	sGG,
b:recommandée	nJB4
b:reconduction	OC<_
b:reconduit	]G8Q
b:recour	K?Hb
b:remain	BKAi
b:rendez	A?Hf
b:renew	aH6V
b:renewal	7FHm
b:renouvelé	QL:[
b:renovado	YL@N
b:rent	GP>[
b:rental	@IIf
b:renueva	[J6P
b:repart	RJ6a
b:report	D?Jd
b:resta	CF;k
b:reste	H?Dh
b:return	M6Eg
b:ricorso	K9Bl
b:rien	D:<m
b:rinnova	QK9[
b:rinnovato	:MFf
b:rinnovo	XD5T
b:rinuncia	gJF;
b:rispondiamo	MEGb
b:roll	YH-a
b:règlement	R^Y8
b:réception	fHI;
b:réclamation	K>Ee
b:résiliation	jLE5
b:s	a@:R
b:sagt	fLJ;
b:salvo	vDD/
b:same	gLD<
b:sans	8M<g
b:sarà	J6Cn
b:sauf	j@?;
b:scadenza	PF;[
b:schriftelijk	p4B:
b:seit	HA@e
b:selbst	;KWS
b:sera	E51r
b:service	GECa
b:servicio	V<CZ
b:setzt	QL@V
b:shall	<IDh
b:should	H;Hk
b:si	c<>N
b:sich	R93d
b:sie	[P)Q
b:sigue	aH4J
b:sin	@:Ai
b:sind	-LQ_
b:so	Y=FX
b:sofern	aLHB
b:sola	K=Ff
b:solito	KBFa
b:solo	fA@@
b:son	Q<Cb
b:sono	=Sc@
b:sont	8Z9V
b:sous	>P<]
b:souscrit	KMb?
b:spätesten	aD@K
b:stand	H=@e
b:stilzwijgend	UH0]
b:stoppen	dBY8
b:su	K4O[
b:subject	F>3k
b:successive	;J6o
b:suo	FC:j
b:sur	79Fj
b:suspension	FICb
b:take	E-Nq
b:tard	X>DN
b:telken	]A)X
b:tell	Q8Ga
b:ten	QO@U
b:tenzij	k@C9
b:term	,Lp8
b:termijn	b@PF
b:terminat	aMM>
b:termine	Na2K
b:terug	M3Lm
b:than	O=<a
b:thank	NNBa
b:that	1ZGY
b:the	X<LS
b:then	GG1l
b:they	<C@l
b:this	C9Eh
b:ti	@E<g
b:tiene	737{
b:time	M^<K
b:to	;XMT
b:toch	R=Ac
b:took	IHaC
b:tot	E:8l
b:tous	L@Db
b:tout	05=}
b:toute	[=DW
b:trascorsi	F4@l
b:tu	XBa<
b:tutto	;8S^
b:twelve	@HYM
b:tácitamente	CK7m
b:término	KIbA
b:uiterlijk	]B;K
b:um	UG:Z
b:una	]#JR
b:und	^H+U
b:under	@GOa
b:une	]6UJ
b:unles	~SD"
b:unpaid	J]<J
b:uns	l6<A
b:unter	fFK;
b:until	WG=S
b:us	T?5]
b:usted	TY6M
b:uw	66Kf
b:va	ZB,]
b:vale	3([Q
b:vanaf	AH;l
b:vanno	F>>g
b:vast	EEbC
b:vencimiento	?k;E
b:verhuurder	8HBk
b:verlengd	ZFV@
b:verlängert	UG9Z
b:verlängerung	8HDg
b:vertrag	<AW[
b:vez	A8Cp
b:via	H=WO
b:vigencia	R@e;
b:volta	AF8o
b:vom	:;Dn
b:von	HU7W
b:voor	47XU
b:voortgezet	RK9^
b:vos	@6If
b:votre	L)j@
b:vuole	cKBA
b:wait	HG9e
b:was	C:ST
b:we	U6/c
b:we'll	:^OK
b:weer	QA0e
b:weg	@K@e
b:weitere	AHDg
b:wel	iKF9
b:wenn	cTB>
b:wer	N=:]
b:werden	GEFa
b:which	<ESX
b:who	TG?[
b:wie	TP5[
b:wieder	I@;d
b:wij	<ITa
b:wil	gY>7
b:will	FE8d
b:wir	6]BY
b:wird	R[S@
b:with	?AIg
b:within	=W<X
b:worden	CC=k
b:writ	s>G3
b:written	lLJ4
b:wurde	7DaI
b:ya	OF=]
b:you	N=WR
b:your	A>kF
b:ze	NI_@
b:zeggen	LC;_
b:zij	9K=l
b:zijn	Ve@>
b:zit	CF=h
b:zonder	TF<_
b:zu	:6<v
b:zum	_=;H
b:{x}	]:CX
b:¤	3]GQ
b:à	Zg/E
b:ça	V]T=
b:été	A?cG
b:être	M8Fh
bb:# #	D9YQ
bb:# and	C=ZO
bb:# de	HAe>
bb:# der	K9ZZ
bb:# die	CJg;
bb:# if	MbK>
bb:# per	JY@R
bb:# {x}	L8:n
bb:# ¤	=aBL
bb:. #	3RWR
bb:: #	J5[N
bb:: {x}	2;/}
bb:a further	6c5N
bb:a los	=%<~
bb:a mezzo	iLE8
bb:a été	BFdC
bb:after that	?LLb
bb:al {x}	:J8l
bb:and renew	VI=V
bb:and you	?JHa
bb:art .	O7QY
bb:at least	_=>M
bb:automática por	?MEf
bb:aviso de	CBGd
bb:bail est	ZNY>
bb:be return	KALc
bb:bedrag binnen	LjK6
bb:bij de	N9Ii
bb:bis {x}	UH<W
bb:by giving	@LLd
bb:cas de	DEHb
bb:caso di	DBCi
bb:con preavviso	IH;b
bb:con raccomandata	^_M9
bb:con una	iB_,
bb:conclu pour	EKh7
bb:condition de	[ZC?
bb:congé donné	bKC@
bb:contract ends	FLCc
bb:contrario con	fML9
bb:contratto si	IL9e
bb:dans les	<a=P
bb:de eerste	C?ZL
bb:de factuur	N6Kj
bb:de la	>If@
bb:de los	BU@R
bb:de moin	BFAe
bb:de más	MHEa
bb:de nous	]aF7
bb:de overeenkomst	>KcC
bb:de plus	LKDa
bb:de régler	NdM<
bb:de votre	KLBb
bb:de {x}	CDHa
bb:del {x}	FI6k
bb:dentro de	<W6T
bb:despué de	EBCi
bb:donné par	bJF>
bb:duración de	IKj6
bb:durata di	AEo2
bb:délai de	VU6P
bb:een termijn	hC=D
bb:einhaltung einer	eLL<
bb:el contrato	=DNa
bb:el plazo	@Y5U
bb:el servicio	I<Fh
bb:el {x}	54V^
bb:en cas	ICId
bb:en demeure	JaJD
bb:en el	FI>c
bb:en la	R?>T
bb:en los	>fC@
bb:en un	E7=p
bb:en wordt	QM=[
bb:ends on	CLAf
bb:er nicht	b@IG
bb:er verlängert	BMDd
bb:es de	>CVT
bb:es por	HLh9
bb:escrito con	aLFA
bb:est de	SJ>U
bb:euro #	JL9a
bb:extend by	=JFg
bb:for a	7D_J
bb:for another	HL8l
bb:for more	JKIa
bb:for successive	;K9l
bb:for the	9B7r
bb:for up	LHCc
bb:for {x}	dIEA
bb:frist von	UR>M
bb:garantía de	LJ@b
bb:give you	8;Bq
bb:ha durata	FLc>
bb:haben sie	G<Eh
bb:if you	?0^^
bb:il contratto	8D]P
bb:il {x}	E=eB
bb:in caso	DCCh
bb:in writ	l>H:
bb:inachtnem van	fI:@
bb:innerhalb von	<XAQ
bb:is extend	<JGg
bb:it is	@VAX
bb:it will	FLFa
bb:it's been	KH=f
bb:jederzeit mit	2GAp
bb:jeweil um	RL>Y
bb:jusqu'au {x}	QB5[
bb:krijgt u	E:Gl
bb:kunt u	BCHi
bb:können sie	FDKc
bb:la cobertura	ADAh
bb:la prórroga	kLK5
bb:laat het	Y=HO
bb:las obra	FB:i
bb:las part	gNI9
bb:laufzeit bis	XH<U
bb:le {x}	W3]E
bb:less than	hKK:
bb:lettre recommandée	lKB6
bb:lo contrario	fNN:
bb:los primero	HBAg
bb:länger als	ADHe
bb:mehr als	?CIe
bb:merci de	XcH9
bb:met inachtnem	fI:@
bb:moin d	ILGa
bb:moin de	;>;n
bb:momento con	BJLa
bb:more than	C@Cj
bb:must be	A8Fp
bb:más de	?>:s
bb:nicht mit	iLK6
bb:not less	fLK<
bb:o pec	eIK;
bb:of your	8KKh
bb:om de	FB:j
bb:on for	KNDa
bb:on the	IL;b
bb:on {x}	8EZR
bb:op de	TC1e
bb:op met	UI>R
bb:op {x}	87Nc
bb:over for	KMBb
bb:paid within	LgN8
bb:par lettre	hMH7
bb:par écrit	eBFF
bb:payable within	LhI8
bb:per altri	5>/}
bb:per {x}	OJ=_
bb:period of	6QYN
bb:periodo de	BI6o
bb:più di	E83s
bb:plazo de	KN+c
bb:please pay	MdL;
bb:plus de	B5<t
bb:por otro	DF>f
bb:preavviso di	PH=Z
bb:prorroga por	OJ=a
bb:préavi d	>LId
bb:préavi de	^C?H
bb:può essere	GCId
bb:può recedere	>NMc
bb:raccomandata o	bJL>
bb:reclami :	MDFa
bb:rendez vous	GFKa
bb:renew for	MH4f
bb:renew unles	eLL;
bb:repart pour	CK9j
bb:rinnova di	NN@]
bb:runs until	@LCf
bb:salvo aviso	dNN<
bb:salvo disdetta	dNN<
bb:se ha	@F7p
bb:se non	S>B]
bb:se prorroga	PG7]
bb:se renueva	VK7V
bb:si rinnova	MK9_
bb:sich um	IJ8b
bb:sie können	Y=JR
bb:stilzwijgend verlengd	4L<o
bb:successive period	?L;h
bb:telken met	RH;]
bb:tell us	D9Ji
bb:term :	ImG2
bb:term of	@Al9
bb:termijn van	eC6I
bb:termine di	:Q8Z
bb:the contract	CMJa
bb:the last	AC8o
bb:the renewal	7LJj
bb:to be	<TEW
bb:to us	bCLC
bb:to you	<T=Y
bb:tous les	L@Db
bb:tout moment	9KJh
bb:tácitamente por	CK7m
bb:um jeweil	=J>j
bb:um {x}	dNK<
bb:un plazo	ST6U
bb:un préavi	WD@P
bb:una antelación	mGC1
bb:una vez	CCDg
bb:und ist	=^JS
bb:und verlängert	?MCh
bb:unles you	oLK1
bb:unpaid for	MJCb
bb:unter einhaltung	gHK:
bb:until {x}	RJ>W
bb:up to	DW=R
bb:van de	A:/q
bb:van een	cLG>
bb:verlengd met	4LaJ
bb:verlängert sich	HI8f
bb:vous parviendra	F@Ig
bb:wenn er	[@JO
bb:wieder für	@FCh
bb:wordt stilzwijgend	IL<a
bb:writ within	C>Lh
bb:y a	DE6o
bb:y se	T@=X
bb:you give	dLM=
bb:you have	K<6m
bb:you may	@NMb
bb:you with	DMLa
bb:your account	QP;U
bb:zahlbar innert	MdJ:
bb:{x} ;	EE=b
bb:{x} con	A<j<
bb:{x} danach	DK@_
bb:{x} de	2IFp
bb:{x} e	PG/e
bb:{x} en	>E0u
bb:{x} et	WF/Z
bb:{x} pour	CZa8
bb:{x} salvo	mLJ3
bb:{x} und	VJ:U
bb:{x} unles	rJI,
bb:{x} y	5A9w
bb:¤ #	@QGW
bb:à la	C9Fg
bb:è di	IHd>
f:#	>MQV
f:.	DFLb
f:?	>>WY
f:a	=dQG
f:aan	RZ6Q
f:abbuchung	BAc@
f:ablauf	>=aL
f:account	9>_N
f:ahí	>[^A
f:all	a[F?
f:alleen	[??O
f:almeno	EIFa
f:als	<JTY
f:also	>ADh
f:altri	YD?V
f:am	Z>IR
f:an	J<-m
f:anche	>4(}
f:anno	FAFb
f:année	U>IS
f:ante	;OTV
f:anticipación	G>SX
f:any	B[=S
f:app	d:<I
f:arrêter	DBg=
f:as	=Vl3
f:assureur	AB?h
f:atentamente	DE7m
f:au	IK=_
f:auch	U9F]
f:avant	P6^K
f:avec	:?Nb
f:avez	;;ZP
f:año	CG9o
f:b	]K8O
f:back	NF<b
f:baja	T=QO
f:balance	S?>^
f:bank	MR<X
f:be	CaKJ
f:before	:=TY
f:beginnt	EB@b
f:bei	N^7M
f:bescheid	AD9g
f:betaalt	FhU9
f:betal	::>v
f:betalen	Y>CS
f:bien	L>:a
f:bij	73'~
f:binnen	B?VV
f:bis	LW7X
f:bitte	KT+a
f:bleibt	YW7M
f:blijft	QW<S
f:bonne	GDFa
f:buon	ME:d
f:but	@VDV
f:by	=5:y
f:c'est	IUa:
f:cada	U2YN
f:call	N>@a
f:cambia	DFg;
f:can	<bNF
f:canone	T@<Y
f:card	H/Oq
f:casa	PE<_
f:ce	UaS8
f:change	FKEa
f:charg	F@XR
f:chi	4=Gg
f:chiuso	EHEd
f:ci	A45r
f:claim	I<<i
f:client	AX;Y
f:cliente	L9Mb
f:clos	RF;W
f:cláusula	L8Ha
f:code	Z]C@
f:come	<<Va
f:como	EW]@
f:compagnia	RT?S
f:comunidad	JB>h
f:con	;VPQ
f:conforme	FCCj
f:consommation	KJDa
f:contrario	H_R@
f:contrato	>?M_
f:contratto	<NaL
f:copie	T>C_
f:cordiali	;;ZS
f:così	MZW@
f:cualquier	OC@Y
f:cuenta	=T3]
f:cuota	V;Aa
f:customer	M[?P
f:d	8EO]
f:d'hiver	@AGi
f:daarna	WYc1
f:dag	@U:h
f:dalla	Ca^?
f:dan	[UP?
f:dann	TT9Q
f:dans	>Z_?
f:dass	BHCd
f:dat	[@X@
f:date	JJ9^
f:day	RL@V
f:debit	RmL:
f:del	A9R^
f:della	88aO
f:den	ZH0T
f:derecho	G:Ej
f:deuda	NhG7
f:deux	?DT^
f:deze	+DOg
f:diciembre	R6L[
f:die	XZ2P
f:direct	RmL:
f:diritto	@R8a
f:disdetta	DBaE
f:distinti	LDKa
f:do	>]c7
f:don't	I@LY
f:donné	Z<TQ
f:dopo	]U5K
f:dos	^;a<
f:dossier	Y9M^
f:drop	?XAX
f:durante	>G[S
f:durch	BX?Q
f:durée	P4Ma
f:dès	A@R]
f:défaut	YkJ0
f:délai	HV;S
f:día	R6dB
f:e	EoH?
f:een	YX8L
f:ein	Zb4?
f:einde	@JLa
f:eine	DT4]
f:einen	NJ>_
f:elle	@HSa
f:en	IaEK
f:ende	J9aG
f:ensuite	CXj4
f:er	S9hB
f:escrita	FECb
f:escrito	E>k;
f:ese	E[f5
f:essere	BCKh
f:esta	]^T6
f:está	Bs<1
f:et	ZaI=
f:eur	7k[4
f:euro	NaS@
f:even	D[6O
f:factuur	8<ZY
f:faire	CA;l
f:fees	>WQQ
f:fermé	TA<d
f:fianza	NC>_
f:fin	M:^H
f:finish	S>5d
f:fino	a=KM
f:firma	O;TU
f:fixed	LV8Y
f:foto	H>Ig
f:frai	7^5U
f:free	DB>k
f:freundlichen	CEHf
f:from	N9VP
f:gaat	dST<
f:garantie	Xa<D
f:garanzia	UI@V
f:geen	[..j
f:gegen	OZ<L
f:geht	C_:S
f:gekündigt	@9VY
f:geld	AA9j
f:geldig	PH8b
f:gesloten	G>?l
f:gilt	_N[;
f:gli	DU=Y
f:grati	BS2]
f:groet	O?EY
f:grüße	?GHd
f:grüßen	CEHf
f:h	6PFc
f:ha	A.Bn
f:haben	:/[X
f:hai	=DaG
f:has	LE.i
f:hasta	>PYR
f:have	K3YQ
f:hay	W@CY
f:hebben	BJ9a
f:heeft	IS;d
f:het	(T[R
f:hier	XW@H
f:hoeft	^<OF
f:hoogachtend	NDFa
f:i	-WMX
f:if	C[+[
f:ihnen	E5Fe
f:ihr	^69T
f:ihre	8DcI
f:il	JHi?
f:importo	J8Ga
f:instalment	E][?
f:insurance	H@Af
f:invoice	K-Et
f:it	?Wi<
f:iva	G:5n
f:jahr	ZdB;
f:je	^_B?
f:jeweil	VC_>
f:junta	G=XS
f:jusqu'au	[5VI
f:kan	C=Ib
f:kann	>1>u
f:kantoor	H?Ak
f:karte	RA6a
f:keep	>PUO
f:keer	:@Gd
f:keine	9@YZ
f:klachten	?;TZ
f:know	>ZaC
f:kosten	FU_@
f:kostet	ABEh
f:krijgt	:G7i
f:kunt	A?YR
f:kündigen	@@Di
f:kündigung	b@KA
f:kündigungsfrist	9Ch<
f:l	B[=R
f:l'avance	KZ^;
f:la	F^=S
f:laatste	7Ci;
f:las	>RKX
f:last	N<7f
f:late	KK@e
f:le	=RVL
f:leave	@HaM
f:lei	A<aG
f:les	:W9]
f:lettre	TKa;
f:letzten	R@@Y
f:ley	FX0a
f:lieu	G?Ag
f:loopt	:ai4
f:ltd	CBIf
f:m	N4P[
f:ma	aU6S
f:maar	GE>e
f:mail	R8SO
f:manutenzione	VA<W
f:may	VO8R
f:me	bALD
f:merci	CK4g
f:mindestlaufzeit	FIb?
f:mit	:RXN
f:moet	EU=Y
f:moment	W8JR
f:multa	P^@G
f:must	Ka[>
f:más	Z]V7
f:même	Z=TM
f:möglich	?BQa
f:nach	FJ@a
f:nada	T:XJ
f:name	;PCd
f:ne	Oh_.
f:need	F>=k
f:nel	FB9j
f:new	K@SS
f:nicht	]>NM
f:noch	C]8N
f:nodig	KI>d
f:nog	f=Y8
f:noi	CQ@^
f:non	>ZOM
f:noth	J8Mb
f:nous	MCdD
f:nouveau	;=ZS
f:novedad	HF@g
f:nuevo	LH@a
f:nuovo	H=<b
f:o	3aHR
f:oder	Ccd6
f:of	J5QZ
f:oficina	<AWT
f:ogni	IBEa
f:om	bX=<
f:on	QQb;
f:one	aBb5
f:ons	W<C[
f:onze	GX:R
f:ook	Wa/L
f:op	8GYU
f:open	A5XV
f:opzeggen	XAb<
f:opzegtermijn	PLf6
f:or	@Y9a
f:ore	@IHd
f:otra	D3YX
f:otro	[6XJ
f:ou	H[2Y
f:our	QB9_
f:over	9OPX
f:overeenkomst	M@P_
f:owner	;QJ[
f:p	L/YI
f:paga	BZ6R
f:pagamento	_[=B
f:pago	<U5Z
f:paid	J/9w
f:para	LL1a
f:park	CQ;^
f:part	Y/PR
f:partir	92Ml
f:pas	O^Z:
f:passé	QQ;S
f:pay	?;Jd
f:pec	D^c9
f:per	C9TZ
f:period	D=aH
f:periodo	<;j:
f:peut	;JKa
f:più	4c<N
f:place	Ca=P
f:plan	=AQ^
f:plazo	J^8R
f:poi	Ca:H
f:policy	I^?H
f:polizza	GO;[
f:por	K>TV
f:possible	C@>i
f:pouvez	MBFa
f:preavviso	T@XH
f:precio	<=Ao
f:presente	4ZOP
f:prezzo	O;C]
f:prij	<GZL
f:prima	9LGa
f:prix	ZFa=
f:prorroga	B:]L
f:prossima	US@O
f:prueba	SA8a
f:préavi	@KZO
f:prórroga	]@FK
f:puede	=5Oa
f:put	;F?m
f:può	UI@W
f:qr	Ab9G
f:quand	AA@g
f:quando	XDa@
f:que	(JkF
f:queda	IX:T
f:quedamo	gKL:
f:qui	:?Ig
f:rata	C7Ge
f:rate	MXa?
f:recesso	J?Ha
f:rechnung	OL>a
f:reconduit	VDi4
f:refundable	@ERZ
f:remain	R]T?
f:remise	X=CR
f:renew	<C<k
f:renewal	_Q>I
f:rental	HBBh
f:resta	??=n
f:reste	KBaD
f:ricevimento	<IX[
f:richiesta	HFDe
f:ricorso	Gha4
f:rien	>Kf@
f:rinnovo	dHf0
f:roll	IGh8
f:réclamation	MQ@V
f:résiliation	[:^A
f:s	XF:X
f:saluti	95XY
f:salvo	FYa?
f:same	OKh6
f:sans	OP0[
f:scadenza	=8PW
f:schriftelijk	?@_J
f:sconto	<?:q
f:se	?gIG
f:seguro	I<1r
f:sein	?;<o
f:senza	<]@X
f:sera	EVaB
f:service	VeY4
f:servicio	XaX<
f:si	7NUV
f:sie	/PCd
f:sigue	_@CM
f:sin	HE2l
f:sind	ZRc5
f:sinistro	KJ:a
f:sinon	aEAC
f:so	=1Al
f:son	CGgB
f:sono	QU?M
f:sont	e:HH
f:sous	@CVW
f:spese	IqF/
f:spätesten	?ONU
f:staat	UX7O
f:stand	YQ@K
f:stilzwijgend	QCa@
f:stop	=aFO
f:su	<UHV
f:sua	E;Cj
f:sul	HD7l
f:suo	M@>g
f:sus	DD>d
f:t	>BYQ
f:tacite	aLV?
f:tacitement	WKb4
f:take	MU?S
f:tard	:IZM
f:tarjeta	HCcD
f:te	aL6Q
f:team	NI=a
f:tell	GFh9
f:tempo	9ACi
f:ten	C=QW
f:tenga	HGBc
f:tenzij	EHaA
f:terme	L:SQ
f:termine	@^SE
f:tevoren	:FK^
f:textform	<C^R
f:than	>ZBU
f:thank	MG=^
f:the	J_a<
f:then	=Yf9
f:there	@C9q
f:thing	KEIa
f:ti	;V1[
f:tiene	M6Hb
f:tient	L?He
f:time	9PUS
f:to	>EOY
f:tot	O@GZ
f:toute	AM?_
f:tutti	AEFd
f:u	PK>[
f:uhr	]38[
f:uit	ScE;
f:uiterlijk	0?Od
f:um	YFk6
f:una	K8WQ
f:und	9T-e
f:une	J1Gg
f:unit	DA9n
f:unles	JIf:
f:unpaid	JeE=
f:uns	X<MS
f:us	I?g?
f:usted	VSX@
f:uur	F^=H
f:va	ZS=J
f:vanaf	=Q9l
f:vanno	?ERa
f:vencimiento	M8XP
f:verlengd	;CNa
f:vertrag	WbX7
f:vez	I7Cl
f:vi	NT>Y
f:via	5=/z
f:viene	9E>n
f:vol	F?QZ
f:volta	LgI9
f:vom	=a?J
f:voor	Q>fA
f:vooraf	?WHU
f:voorwaarden	=9N_
f:vorher	BaLB
f:vos	UXa4
f:votre	Y4:a
f:vriendelijke	BEGa
f:we've	ZEf4
f:weer	aU?I
f:weiter	_E^<
f:werden	D:Le
f:weten	A9WS
f:which	?TUL
f:who	IS<Y
f:wie	VZ:Q
f:wieder	jDA8
f:wij	bT6K
f:will	GcHM
f:wird	J5Gd
f:with	WP+X
f:within	D8Lc
f:worden	IF8b
f:wordt	=VSR
f:would	IN8a
f:wurde	E;Hl
f:y	>ag3
f:ya	<;Mj
f:year	DCc@
f:you	=NbG
f:you're	cIZ9
f:ze	G=^J
f:zelf	;>>o
f:zijn	Q7PR
f:zit	]Cc:
f:zugang	];Ga
f:{x}	PCaF
f:à	:EYV
f:ça	MUa?
f:échéance	LGaC
f:été	HF@b
f:être	?AEg
f:über	=TH[
ff:! !	]=DN
ff:# #	=KVP
ff:# eur	7f[9
ff:# euro	GbLF
ff:# h	7R7e
ff:# uhr	]>8S
ff:# y	AId@
ff:# {x}	HB:g
ff:% p	A6XL
ff:: .	7G6o
ff:: il	a;<S
ff:: le	E6Oe
ff:: {x}	IPm-
ff:; in	G=V[
ff:; la	QE?Z
ff:a #	8ZGQ
ff:a .	A4XM
ff:a las	<e:G
ff:a los	@<aE
ff:a partir	E=TY
ff:a su	UX6P
ff:a {x}	A>7p
ff:ab {x}	>BYU
ff:after {x}	?BO_
ff:al {x}	W.L[
ff:alle #	P>.j
ff:an .	CR@X
ff:ante del	G9Wa
ff:any time	@WHS
ff:at any	<VHX
ff:au plus	@?@k
ff:au {x}	9U6]
ff:avant le	D>K_
ff:before {x}	LK>f
ff:bent u	[[=G
ff:betalen .	G@Fe
ff:bis #	HD9j
ff:bonne année	GDFa
ff:cada {x}	[=HO
ff:can be	FJJa
ff:chiuso il	GJGa
ff:con la	T=YQ
ff:con {x}	7-Xa
ff:contratto si	LS]@
ff:cordiali saluti	<FZP
ff:dal ricevimento	<IX[
ff:dal {x}	=FL^
ff:dan bent	^^L:
ff:dans les	Bc?F
ff:dat je	UI^?
ff:date .	J.Gt
ff:date :	FcGG
ff:de antelación	GKDa
ff:de anticipación	G>SX
ff:de la	W7LW
ff:de las	S6ZL
ff:de los	ZD>S
ff:de una	OF=_
ff:de usted	aaH8
ff:de votre	aG^5
ff:de {x}	D0?m
ff:del contrato	F5@o
ff:del {x}	5GDf
ff:di {x}	N;UQ
ff:direct debit	RmL:
ff:distinti saluti	LDKa
ff:doet u	[]X:
ff:du code	KaJD
ff:du {x}	6Y9W
ff:durante {x}	>G[S
ff:e il	Xa@H
ff:e le	IB?c
ff:el {x}	aN3W
ff:en cour	V1G[
ff:en la	X48a
ff:en {x}	LW4U
ff:ende der	=>^K
ff:entro {x}	>ROU
ff:er nicht	HFaH
ff:ese día	ICg<
ff:finish on	UI<[
ff:fino al	a=KM
ff:for you	LIa@
ff:frai de	IcEA
ff:freundlichen grüßen	CEHf
ff:hasta el	IU@V
ff:have to	@BPZ
ff:if the	UD8a
ff:if you	ER,c
ff:il #	]C8a
ff:il canone	T@<Z
ff:il contratto	IUa:
ff:il se	IFn2
ff:il {x}	>9aT
ff:in de	a62b
ff:in der	:aTJ
ff:in the	RT@N
ff:in your	=INa
ff:in {x}	[/JV
ff:is op	C^@H
ff:je in	]KS@
ff:jeweil {x}	XIa:
ff:jusqu'au {x}	a4MK
ff:krijgt u	FP>a
ff:kunt u	G@WS
ff:l'avance .	LZ[>
ff:la compagnia	RT?S
ff:la consommation	KJDa
ff:la fianza	OE@a
ff:la junta	I>ZP
ff:la polizza	GO;[
ff:la résiliation	V:XJ
ff:las #	AW:U
ff:las part	E7TW
ff:le contrat	GT<a
ff:le {x}	9.Ne
ff:les {x}	BcOD
ff:lieu le	IA>h
ff:los {x}	Ua^8
ff:m .	@=YV
ff:melden .	G_T?
ff:met een	U?<a
ff:met vriendelijke	BEGa
ff:met {x}	DVf8
ff:mit der	AABk
ff:mit freundlichen	CEHf
ff:must be	S^X=
ff:nach der	?8Eo
ff:nicht mehr	FI@f
ff:niet ?	HK7i
ff:niet op	@5An
ff:non deve	K7Jb
ff:not for	LIc>
ff:nous vous	7?Jj
ff:on a	AC@h
ff:on the	=d>D
ff:op {x}	0%jH
ff:par lettre	IGa@
ff:para que	DCCh
ff:pas de	=]:U
ff:pendant {x}	E@YS
ff:per il	[c<<
ff:plus tard	=O@b
ff:por escrito	F>g?
ff:por otro	HKe=
ff:pour {x}	b6ZB
ff:prima .	@=Ja
ff:può essere	CFLe
ff:que no	D@=m
ff:que vous	IEf=
ff:salvo que	K[a6
ff:se la	F<Bj
ff:se non	>YQM
ff:se prorroga	B:]L
ff:se termine	E;TQ
ff:seguro de	L@=f
ff:si la	GB?h
ff:si no	E^:O
ff:sie nicht	KP9]
ff:sie uns	A==l
ff:tell us	LKe<
ff:termine le	E;TQ
ff:than {x}	C_>K
ff:thank you	NH>]
ff:that you	HI>h
ff:the box	NA@e
ff:the last	?DFi
ff:there is	JIEa
ff:to pay	DIKa
ff:to the	L;XN
ff:to {x}	W==X
ff:to ¤	LI:i
ff:tot {x}	[24T
ff:tout moment	HBCc
ff:u het	F=M]
ff:uiterlijk {x}	7AEg
ff:until {x}	]F<L
ff:up to	<R9a
ff:van de	=aRN
ff:van tevoren	?I@f
ff:van ¤	WKa;
ff:verlängert sich	FXb;
ff:vom {x}	;<@r
ff:voor de	F9He
ff:voor {x}	aS@G
ff:vous avez	;?2s
ff:vous pouvez	MBFa
ff:vriendelijke groet	BEGa
ff:we have	YE<W
ff:we may	XW=G
ff:we will	LlI9
ff:wir {x}	F>Aj
ff:wird der	FBEb
ff:wird die	JZ@Y
ff:with the	>JAe
ff:within #	<GQa
ff:within {x}	P@LY
ff:y el	D=;j
ff:y la	IhR6
ff:you .	GHbB
ff:you may	U<IW
ff:you pay	G@;m
ff:you tell	LKe<
ff:your policy	LKDa
ff:zum {x}	KHFa
ff:{x} #	@R<^
ff:{x} .	X=IW
ff:{x} :	M^X@
ff:{x} ;	[Y9I
ff:{x} a	E<aO
ff:{x} al	>9;u
ff:{x} auf	>?Ef
ff:{x} avant	D@f?
ff:{x} bis	?W=T
ff:{x} dalla	E]^=
ff:{x} de	5EMc
ff:{x} di	Q?ZL
ff:{x} e	<<ZV
ff:{x} en	8PCf
ff:{x} et	E]c7
ff:{x} in	ZP7S
ff:{x} na	@Y;V
ff:{x} nach	Z8Ka
ff:{x} no	F^>H
ff:{x} of	P;Bb
ff:{x} opzegtermijn	KLd:
ff:{x} per	>@R]
ff:{x} pour	J=[L
ff:{x} prima	<?He
ff:{x} si	T>PU
ff:{x} van	?G9l
ff:{x} voor	<BcG
ff:{x} vooraf	@YJR
ff:{x} vor	?:Ld
ff:{x} vorher	CbN@
ff:{x} y	5.0~
ff:{x} zum	HZa=
ff:{x} à	67_Z
ff:¤ .	KN<X
ff:à #	;:>p
ff:à défaut	[lL,
ff:à l'avance	KZ^;
ff:à tout	HBCc
form:false false false	)KVj
form:false false true	-:Tn
form:false ours	+FVp
form:false theirs	"IFq
form:false true false	IJ:_
form:false true true	=@Mf
form:true false false	>6:r
form:true false true	~70"
form:true ours	~2)?
form:true theirs	[K-Q
form:true true false	T9"d
form:true true true	~C2*
ka:after	@XJQ
ka:amount	2k,E
ka:apply	81Qb
ka:before	h8?Q
ka:bill	?n8>
ka:by	5[g:
ka:can	3O6i
ka:closed	S6bB
ka:contract	WVV>
ka:cut	PY7M
ka:dated	RaU;
ka:day	CaDK
ka:debit	[V2N
ka:deliver	,a4R
ka:discount	M*Bv
ka:dunning	7[SO
ka:ends	v5i"
ka:free	QD3e
ka:from	5a;U
ka:goeson	;3~3
ka:guarantee	IO/e
ka:if	F@aM
ka:instalment	H2aK
ka:insurance	[3=Z
ka:itself	8Ht7
ka:leave	9P_K
ka:money	/KO^
ka:month	#+Pv
ka:must	O@SY
ka:new	F,8o
ka:not	<MVW
ka:notice	QG@Y
ka:owed	=c0S
ka:paid	>%Th
ka:pay	?~&.
ka:period	m>b*
ka:please	D:Hl
ka:premium	A,8s
ka:price	2O>e
ka:received	>_NI
ka:refund	I05o
ka:renew	O;z*
ka:rent	?JEd
ka:send	MN5]
ka:starts	5WbD
ka:subscri	V?4]
ka:trial	:>aG
ka:valid	EBf?
ka:visit	@O6b
ka:want	H?SU
ka:we	SU@Q
ka:within	a:RJ
ka:year	U=aB
kaa:after bill	JpK0
kaa:after ends	G2Ip
kaa:after goeson	HLk5
kaa:after tell	GaDB
kaa:after year	EHKb
kaa:after you	D=[P
kaa:already ends	bAHE
kaa:already not	a:?J
kaa:before already	eLK=
kaa:before cancel	gNL9
kaa:before ends	sEA7
kaa:before if	cH:B
kaa:before new	4HX_
kaa:before not	5=?o
kaa:before period	cME?
kaa:before price	>MLd
kaa:before renew	iI=F
kaa:before tell	j@H:
kaa:before year	ZB?K
kaa:before you	Q5EW
kaa:by notice	<LWV
kaa:by you	:hW9
kaa:can not	<GCi
kaa:can you	HBDc
kaa:cancel by	EMFa
kaa:cancel goeson	lMK4
kaa:cancel not	ECLb
kaa:cancel notice	>JaG
kaa:cancel tell	9JQa
kaa:contract if	J?8a
kaa:dated bill	GpA0
kaa:dated ends	bJG@
kaa:debit you	<FAn
kaa:ends by	9LS^
kaa:ends contract	^GZ>
kaa:ends not	W@MP
kaa:ends period	cMD<
kaa:ends rent	aMIB
kaa:ends tell	TI;S
kaa:ends year	aKa;
kaa:ends you	^/IS
kaa:from we	CF;k
kaa:from you	;QEY
kaa:goeson you	AAGg
kaa:if goeson	9LaY
kaa:if lateby	TKa:
kaa:if not	?>YT
kaa:if renew	N>y.
kaa:if tell	;EUV
kaa:if we	UU=L
kaa:if you	Q6YN
kaa:itself renew	FAk8
kaa:lateby before	8FDj
kaa:lateby cancel	VF@P
kaa:lateby tell	<LXQ
kaa:money year	CD>j
kaa:not before	+GNh
kaa:not by	=@UZ
kaa:not cancel	6?aJ
kaa:not goeson	CKl3
kaa:not if	=FMc
kaa:not paid	EEEa
kaa:not pay	9_7L
kaa:not refund	RH>X
kaa:not renew	:GWa
kaa:not tell	7FaK
kaa:not you	_^E<
kaa:notice you	bIGB
kaa:pay you	>VDR
kaa:price money	=@An
kaa:renew contract	?MEc
kaa:renew itself	@Fi@
kaa:renew period	GNaA
kaa:renew year	OMl2
kaa:rent before	;L>k
kaa:tell not	RC;U
kaa:tell notice	FE<d
kaa:tell pay	7QEa
kaa:tell we	=G8q
kaa:tell you	6ZXI
kaa:unless cancel	,HKl
kaa:unless tell	;ILc
kaa:want you	.EaT
kaa:we by	IeK<
kaa:we contract	PF>b
kaa:we tell	4GPb
kaa:within you	eBU:
kaa:year ends	YKa;
kaa:year you	I@D]
kaa:you already	<DZS
kaa:you before	5DP_
kaa:you bill	>aGG
kaa:you can	9UH[
kaa:you cancel	=7aM
kaa:you contract	XU@G
kaa:you dated	JM?Y
kaa:you debit	ZN6R
kaa:you ends	e._7
kaa:you from	?K?a
kaa:you if	G<M^
kaa:you insurance	_=8V
kaa:you not	Q7UO
kaa:you pay	Hd=A
kaa:you premium	VA;Z
kaa:you received	F>Pa
kaa:you renew	8KYa
kaa:you tell	BD<f
kaa:you we	Q=DZ
kb:after	/U7g
kb:already	O4<e
kb:amount	4dAI
kb:apply	F@Ka
kb:before	G?Ka
kb:bill	8~'/
kb:by	IO7a
kb:can	F06~
kb:cancel	qE%E
kb:contract	J<{5
kb:cut	CG1k
kb:dated	ARdE
kb:day	U1.a
kb:debit	4WTN
kb:deliver	R)1s
kb:discount	@m*B
kb:dunning	XB;]
kb:form	T)k:
kb:free	.5Io
kb:from	DQ:a
kb:goeson	]59^
kb:guarantee	>.*~
kb:if	dG?M
kb:instalment	IG)j
kb:insurance	N)_K
kb:itself	ZF1[
kb:leave	X'DT
kb:money	>XMP
kb:month	EQ2a
kb:must	b2;Z
kb:not	rJ7C
kb:notice	k/#L
kb:offer	?,_L
kb:owed	Aa*R
kb:paid	:b9J
kb:pay	:~1"
kb:period	bLT>
kb:permit	S1WM
kb:please	Kq2?
kb:premium	AaJE
kb:price	"HLn
kb:received	GX9W
kb:refund	LM4a
kb:renew	gE"]
kb:rent	d0e<
kb:send	M8Ab
kb:starts	60cN
kb:subscri	N<^J
kb:tell	r48I
kb:thanks	S?.i
kb:trial	=7k:
kb:unless	~S1%
kb:valid	;4gF
kb:want	nAC<
kb:week	G=]S
kb:within	8k6T
kb:year	bLIC
kbb:after by	AINd
kbb:after ends	BIGa
kbb:after goeson	<JDh
kbb:after lateby	4U9g
kbb:after renew	@WDa
kbb:after we	KDJc
kbb:after you	0UTQ
kbb:already renew	aM=L
kbb:already you	P9B^
kbb:amount within	GiF<
kbb:apply you	=UZK
kbb:before ends	"D1~
kbb:before period	OJ9a
kbb:before you	&=Nk
kbb:bill pay	LrK.
kbb:bill tell	[;JS
kbb:bill within	>YBQ
kbb:bill you	?X<S
kbb:by after	QI_@
kbb:by already	PD>Y
kbb:by not	3UD^
kbb:by notice	^J@I
kbb:by renew	UJ?W
kbb:by we	::WW
kbb:by you	<9;s
kbb:can by	JDHa
kbb:can cut	H?Eh
kbb:can not	;@Hi
kbb:can tell	W<FN
kbb:can we	CEEd
kbb:can within	H0Ft
kbb:can you	U06f
kbb:cancel can	dKG>
kbb:cancel contract	>L7n
kbb:cancel if	aB?G
kbb:cancel lateby	^G=I
kbb:cancel must	iDG;
kbb:cancel notice	JC:_
kbb:cancel renew	AKBf
kbb:cancel send	HH@a
kbb:cancel tell	lZE0
kbb:cancel you	^U>D
kbb:contract by	Z<9P
kbb:contract ends	]J@K
kbb:contract if	a>EP
kbb:contract renew	@M3j
kbb:contract you	>9<n
kbb:cut can	FKCa
kbb:dated you	<6VY
kbb:debit money	IQb=
kbb:debit we	IC@f
kbb:deliver within	U;IY
kbb:ends contract	Q?4Z
kbb:ends if	_I9K
kbb:ends tell	O[>L
kbb:ends you	H1TX
kbb:from contract	DL;g
kbb:from ends	QI?[
kbb:from you	aN9H
kbb:goeson before	ZI8W
kbb:goeson by	TG=U
kbb:goeson if	jKZ1
kbb:goeson period	]K=K
kbb:goeson you	bG>B
kbb:if bill	;Q<_
kbb:if by	B^?I
kbb:if can	EFIb
kbb:if cancel	>@Af
kbb:if contract	TX^>
kbb:if lateby	cKFA
kbb:if not	lPH:
kbb:if renew	pD1D
kbb:if rent	XH[>
kbb:if tell	E;YW
kbb:if want	MD?Z
kbb:if we	P];I
kbb:if you	b65Z
kbb:insurance you	>IbJ
kbb:itself if	aNN@
kbb:itself period	aK7O
kbb:itself renew	ZW1M
kbb:itself unless	_NM=
kbb:lateby before	4LAn
kbb:lateby you	Y4XH
kbb:leave we	aHBD
kbb:leave you	OH>Y
kbb:money rent	X9I[
kbb:money send	N?Lb
kbb:money within	LpH/
kbb:money you	>KdA
kbb:month you	>IAf
kbb:must by	=<Fo
kbb:must tell	g:>C
kbb:must we	Z>:S
kbb:new rent	:H=k
kbb:new we	NE>Y
kbb:new you	AK;l
kbb:not before	/B?t
kbb:not can	P8>[
kbb:not cancel	l::D
kbb:not if	S3cA
kbb:not lateby	f=>G
kbb:not new	CL?h
kbb:not paid	FaIB
kbb:not pay	=nC7
kbb:not received	DO?[
kbb:not refund	F>Ng
kbb:not send	7;Ks
kbb:not tell	YB6Q
kbb:not want	hCE?
kbb:not we	cTB<
kbb:not within	7NF[
kbb:owed you	HP=W
kbb:paid within	LgN8
kbb:pay bill	KaAC
kbb:pay by	De<?
kbb:pay can	GDKd
kbb:pay owed	@SIQ
kbb:pay we	@ZGL
kbb:pay within	B{?-
kbb:pay you	=r:3
kbb:period if	cI=D
kbb:period not	aNLA
kbb:period unless	eKI=
kbb:permit ends	SJc;
kbb:please pay	LnK2
kbb:please within	GaFD
kbb:please you	JaFE
kbb:price you	?T7i
kbb:received you	?e?B
kbb:renew before	SL;Y
kbb:renew can	,KLt
kbb:renew cancel	aLL@
kbb:renew if	rI>6
kbb:renew itself	ZD(]
kbb:renew not	eCF?
kbb:renew period	VG;U
kbb:renew tell	iF>:
kbb:renew unless	{B='
kbb:rent before	R[g2
kbb:rent if	^K8L
kbb:rent tell	aKGA
kbb:send we	T=:a
kbb:send within	6-F~
kbb:send you	?7Dp
kbb:subscri ends	NL?[
kbb:subscri not	aHJA
kbb:tell before	aE8L
kbb:tell by	9EYR
kbb:tell cancel	BX5a
kbb:tell we	S:1_
kbb:tell within	BE>a
kbb:thanks you	NNBa
kbb:unless cancel	kWD0
kbb:unless tell	hJH;
kbb:unless you	rCA0
kbb:valid by	<MJa
kbb:visit you	<>Gk
kbb:want goeson	8IGj
kbb:want not	cEFB
kbb:want we	iK@:
kbb:want you	fV.>
kbb:we after	C?@k
kbb:we amount	D>Cj
kbb:we before	>GRV
kbb:we by	JS@S
kbb:we can	=@Hi
kbb:we debit	=S_C
kbb:we from	ZK?N
kbb:we goeson	8H:u
kbb:we if	HDJe
kbb:we must	hBF;
kbb:we new	I]Y@
kbb:we not	V=AV
kbb:we tell	lE>=
kbb:we within	8?>n
kbb:we you	3i8U
kbb:within lateby	?T>W
kbb:within you	X;XF
kbb:year goeson	eLH<
kbb:year if	fM?A
kbb:year tell	hHC:
kbb:year we	T=>Y
kbb:year you	E=7j
kbb:you after	R85g
kbb:you already	HC@b
kbb:you amount	KeJ;
kbb:you apply	B9Tb
kbb:you before	K:cB
kbb:you bill	Eg??
kbb:you by	HD=d
kbb:you can	F08r
kbb:you cancel	jL0>
kbb:you contract	DGo:
kbb:you cut	=8>q
kbb:you dated	Na5H
kbb:you debit	C7aP
kbb:you discount	A;5q
kbb:you ends	J2/m
kbb:you form	@Fr-
kbb:you from	O<A]
kbb:you goeson	[=MM
kbb:you guarantee	B?M^
kbb:you if	:SMV
kbb:you instalment	BV?T
kbb:you insurance	[?QI
kbb:you itself	:AXW
kbb:you lateby	AaMK
kbb:you leave	]<EN
kbb:you must	P_4I
kbb:you new	P?-_
kbb:you not	^<:U
kbb:you offer	F>J]
kbb:you owed	KQ6a
kbb:you period	E<]O
kbb:you permit	9APa
kbb:you please	LU?R
kbb:you premium	BZ>O
kbb:you received	L?SV
kbb:you refund	V<DV
kbb:you renew	T:*[
kbb:you rent	4@Jj
kbb:you send	L8Ca
kbb:you starts	CEIb
kbb:you subscri	C<[R
kbb:you tell	I,Db
kbb:you valid	MKaA
kbb:you visit	?SQP
kbb:you want	iBW4
kbb:you we	_9a<
kbb:you within	<H6i
kf:after	aUR<
kf:amount	CC:l
kf:bill	I(Sh
kf:by	K;Ia
kf:can	IH=a
kf:cancel	Q:YL
kf:closed	B"Kh
kf:contract	@WaF
kf:cut	ObP>
kf:day	;1Kh
kf:debit	K4V]
kf:deliver	b3OH
kf:discount	>/9u
kf:dunning	PlF:
kf:ends	I=q;
kf:from	2OR^
kf:goeson	aTn%
kf:guarantee	_Y(G
kf:if	:bHP
kf:insurance	BZ:Y
kf:itself	i3n%
kf:lateby	@]a=
kf:leave	>Ik?
kf:month	<ITV
kf:new	]1MQ
kf:notice	N1n:
kf:offer	M1.t
kf:owed	Ei:G
kf:paid	I,Ks
kf:period	<Gt1
kf:premium	R^2P
kf:received	>DVX
kf:renew	Z9f8
kf:rent	BChE
kf:subscri	5KHa
kf:tell	=^_@
kf:trial	DLc>
kf:unless	dOi)
kf:valid	MI-f
kf:visit	Y8/g
kf:want	B@WV
kf:week	BF@h
kf:within	7MaN
kk: {D} 	J@VO
kk: {D} already	A:3r
kk: {D} by	C@TR
kk: {D} from you	GQ>Z
kk: {D} guarantee	JD?c
kk: {D} if	JFBa
kk: {D} not	IC5m
kk: {D} we	FD;j
kk: {D} you	>+eB
kk:after you {D} 	Ja<M
kk:after {D} 	I@9l
kk:already {D} 	LDDe
kk:by {D} 	D&8~
kk:can cancel {D} notice	:LJf
kk:can lateby {D} cancel	aLL>
kk:can within {D} 	KAJd
kk:can you {D} 	AFAj
kk:can {D} 	CGEc
kk:contract renew {D} 	;J4t
kk:contract {D} 	EEaC
kk:ends {D} 	Ejc4
kk:goeson before {D} 	JL=c
kk:guarantee {D} 	E@,y
kk:if not {D} 	9IAj
kk:if renew {D} 	WJ6T
kk:if renew {D} if not	=L=f
kk:if you {D} 	7A^I
kk:if {D} 	V-<a
kk:insurance {D} 	C<aD
kk:lateby {D} 	;T^C
kk:must within {D} 	L:Lh
kk:new {D} 	DB9k
kk:not cancel {D} before	iNK8
kk:not {D} 	09:o
kk:notice {D} 	o::2
kk:owed within {D} bill dated	KaK@
kk:pay within {D} 	G~D"
kk:pay within {D} after bill	NlL3
kk:pay {D} 	Gq71
kk:renew itself {D} 	;D9n
kk:renew {D} 	AG4q
kk:renew {D} if not	=MAj
kk:tell within {D} 	='B}
kk:tell {D} 	BF>d
kk:we after {D} 	IDGa
kk:we by {D} 	J<Lh
kk:we tell {D} 	tD?-
kk:we within {D} 	E1Hq
kk:we within {D} bill dated	K<Ne
kk:we you {D} 	D;=s
kk:we {D} 	=;VT
kk:within {D} 	FE?c
kk:you contract {D} 	JLg:
kk:you guarantee {D} 	NK?c
kk:you lateby {D} 	BCBj
kk:you not {D} 	9G@g
kk:you owed {D} 	EB>l
kk:you subscri {D} 	GKg9
kk:you {D} 	.OE]
kk:you {D} you	B<6q
km:	5BHn
km:after	<XDV
km:after bill	JpK0
km:after ends	G2Ip
km:after you	D=[P
km:before	z6,E
km:before already	fLL:
km:before cancel	gNL9
km:before ends	~F:"
km:before ends you	fNK;
km:before if	eI<?
km:before not	:G@h
km:before period	eMK;
km:before tell	oB96
km:before you	W68S
km:before you dated	CDIa
km:before you ends	mHF/
km:bill	:G?a
km:by	.Tp3
km:can	=;6u
km:cancel	W58Z
km:closed	:=fE
km:cut	C9Cn
km:dated	UoL.
km:debit	?YFP
km:deliver	88=o
km:discount	E/Es
km:dunning	E@YO
km:ends	Q;n3
km:from	4e9Q
km:from received	IaCB
km:from you	=L8a
km:goeson	&<ZW
km:guarantee	B73u
km:if	;>aW
km:if not	,HU]
km:if not before	?MCb
km:if not lateby	BNFc
km:if renew	WIr&
km:if renew itself	KMg8
km:instalment	BDe?
km:insurance	=GRW
km:itself	0=aO
km:itself renew	<CbF
km:lateby	R8KU
km:leave	;3Ua
km:money	<5]S
km:month	4><t
km:must	H7Z]
km:new	4<3{
km:not	<W@X
km:not cancel	>A<l
km:not pay	@b9F
km:not tell	>JFc
km:not you	Gc?B
km:notice	Y;-Y
km:notice tell	FDBa
km:notice you	cJH@
km:owed	5S0a
km:pay	6s66
km:permit	FFcA
km:premium	B@>j
km:price	>A2o
km:price money	EGBi
km:renew	-<aL
km:rent	7<P[
km:send	5E3j
km:subscri	CFCc
km:tell	^U7G
km:tell we	DCDh
km:tell you	@RWK
km:trial	:>aG
km:unless	4A*|
km:unless cancel	1J6s
km:unless cancel before	=M@e
km:unless tell	<J?l
km:visit	BEEg
km:we	F=(v
km:we you	>LTT
km:within	;><o
km:year	0OST
km:you	@M>_
km:you bill	Ef=B
km:you cancel	C<Cl
km:you ends	O>TO
km:you insurance	D?<k
km:you tell	G8Cn
km:you we	3@8w
kn:	>+Xa
kn:after	@L5h
kn:after lateby	5WA]
kn:after you	G[1T
kn:already	B3,u
kn:already you	A>Fi
kn:amount within	GuF/
kn:apply	E2Dm
kn:before	N1XL
kn:before you	:MaP
kn:bill	<V&a
kn:bill pay within	MoL1
kn:by	5U/g
kn:by after	ELGa
kn:by already	CJBf
kn:by renew	7K?p
kn:by you	GKDa
kn:can	H50p
kn:can by	JDHa
kn:can within	I0Gs
kn:can you	YB;T
kn:can you by	EDKb
kn:can you within	I=Mf
kn:cancel	_@6O
kn:cancel lateby	dID?
kn:cancel must	mEL8
kn:cancel notice	RF?U
kn:cancel tell	fKH;
kn:closed	LEJa
kn:contract	46~"
kn:contract if renew	4K5v
kn:contract renew	6H2u
kn:cut	S=?[
kn:day	B>Dg
kn:debit	6:WX
kn:deliver	Z5=e
kn:discount	KoA3
kn:ends	<XbB
kn:ends by renew	@LCf
kn:ends if renew	BNFc
kn:form	O<h8
kn:free	C=OY
kn:from	4OK[
kn:from you	fHB>
kn:goeson	&9={
kn:goeson before	CK:h
kn:guarantee	@9"~
kn:if	BM@a
kn:if cancel	>@Af
kn:if goeson	:J5p
kn:if not	MP<V
kn:if not cancel	gOM:
kn:if not lateby	Z>HR
kn:if not within	;CHe
kn:if renew	<F%u
kn:if tell	9FIi
kn:if you	f+W>
kn:instalment	>95s
kn:insurance	X6c=
kn:itself	(@0~
kn:itself period	DM9k
kn:itself renew	1H@r
kn:lateby you	F:dA
kn:leave	R=GX
kn:money	F*:{
kn:money within	MnI1
kn:month	DG@h
kn:must	MF6_
kn:must tell	fML8
kn:must we	bJEB
kn:not	c:"X
kn:not cancel	lDU4
kn:not lateby	m=B?
kn:not we	aGHC
kn:not within	7NF[
kn:not you	N_<H
kn:notice	i/'G
kn:offer	G=aD
kn:owed	IV*Z
kn:paid within	LgN8
kn:pay	>w;/
kn:pay amount within	MiL7
kn:pay by	Ea=D
kn:pay within	Cs?5
kn:period	7FR]
kn:permit	fFEB
kn:please	IW;S
kn:please pay within	MlK3
kn:please within	GaFD
kn:premium	C2Je
kn:premium money	OIBb
kn:price	<@WP
kn:received	;4Lg
kn:refund	a7@W
kn:renew	+A"~
kn:renew by	=JFg
kn:renew if not	bNM=
kn:renew itself	0D3y
kn:renew itself period	DM9k
kn:renew period	:J;l
kn:renew tell	iLL7
kn:renew unless	aNH@
kn:renew unless cancel	aNK?
kn:rent	E3lE
kn:send	O66_
kn:send within	<.Gz
kn:starts	9AgB
kn:subscri	H,q8
kn:tell	t/*D
kn:tell not	cHJ@
kn:tell we within	<0Hv
kn:tell within	CE>a
kn:tell you	]UX:
kn:trial	B@k5
kn:unless	X<>U
kn:unless cancel	gKF6
kn:unless tell	cNN<
kn:valid	03n9
kn:visit	YIY@
kn:want	W?7T
kn:we	N/9g
kn:we after	G@Bh
kn:we by	?TDV
kn:we goeson	HJ=g
kn:we tell	m=;7
kn:we tell you	5YBW
kn:we within	8A?l
kn:we you	&Z,f
kn:within	3h6Y
kn:within lateby	@T>W
kn:year	95_N
kn:you after	MGIa
kn:you already	3ECr
kn:you amount within	MjL7
kn:you before	L@g;
kn:you by	?:Fn
kn:you can	@E?l
kn:you contract	N?j5
kn:you form	EHl3
kn:you goeson	@ATQ
kn:you guarantee	IF6l
kn:you if	@YVG
kn:you lateby	CZ4W
kn:you not	YA<U
kn:you owed	A::t
kn:you period	>AaJ
kn:you received	?@UY
kn:you renew	W>/V
kn:you rent	=GR[
kn:you subscri	EHo1
kn:you tell	M82]
kn:you want	TE=W
kn:you we	Y9WG
kn:you within	?H<e
kp:after	Q;Ea
kp:already	MIbE
kp:amount	:f:J
kp:apply	1>Km
kp:before	(P9p
kp:bill	=]<T
kp:can	=8<v
kp:cancel	H:'s
kp:contract	c9a<
kp:cut	.BEo
kp:dated	9hMC
kp:day	L9ZR
kp:deliver	.F>m
kp:discount	<9Sa
kp:dunning	U.8g
kp:ends	a?9Y
kp:form	X/B_
kp:from	3HS^
kp:goeson	n5>G
kp:guarantee	A5Nd
kp:if	PK7_
kp:instalment	9Y=Z
kp:insurance	jO9B
kp:itself	fH+O
kp:lateby	D>?j
kp:leave	I2O]
kp:money	BaNF
kp:must	QA/h
kp:new	O>;d
kp:not	TT=Q
kp:notice	)3=~
kp:offer	)6Pj
kp:owed	;r9B
kp:pay	:eCN
kp:period	aOOA
kp:permit	QZ<O
kp:please	PG4a
kp:premium	=bIL
kp:price	9GJd
kp:refund	/DCn
kp:renew	[@<U
kp:rent	S<OR
kp:starts	O[e/
kp:subscri	a:SH
kp:tell	;UCa
kp:thanks	6CSa
kp:trial	O3m5
kp:unless	GL>^
kp:valid	N1OX
kp:visit	SJ-a
kp:want	EG2i
kp:week	QH+k
kp:within	/UI]
last	]Vo"
n:#	9YDW
n:.	<_6Q
n:;	3NCj
n:a	4^QM
n:aan	YG=Z
n:about	>?=p
n:account	WF7]
n:after	BU/Z
n:agreement	HIi7
n:al	IM4^
n:alle	:<2v
n:almeno	^?=M
n:alor	?5cE
n:als	Y69Z
n:altri	0V+e
n:and	.^ZH
n:annuo	II6f
n:another	CJ3r
n:antelación	gDA<
n:any	@KGg
n:aprè	A7;o
n:are	CK5i
n:at	[;2V
n:au	YR7L
n:auf	CKe@
n:automatically	CMIa
n:automatico	RH@Y
n:automatisch	FK9i
n:automática	?MEf
n:avec	Q@UN
n:back	H@Aj
n:bail	FKaA
n:baja	KG9]
n:be	8N?b
n:bedrag	LjK6
n:been	IF8k
n:bent	JE>f
n:bezwaar	NANa
n:bij	H@Ba
n:binnen	4b.U
n:bis	UA9_
n:bitte	GZ>Q
n:blijft	@B7n
n:blijven	HABg
n:by	S=;]
n:cada	?>Ch
n:can	HJCd
n:cancel	gMD<
n:carencia	GE;g
n:ce	aKHA
n:cette	MfL9
n:che	=aML
n:ci	VX<F
n:client	JV?U
n:comptez	I?Aj
n:con	a0HJ
n:conclu	DKh8
n:conservé	EDCa
n:contrario	hML8
n:contrat	>C]J
n:contrato	7DTW
n:contratto	?Af@
n:d	KR6]
n:da	HN,e
n:daarna	5[4Y
n:dan	cM&K
n:danach	8>/q
n:dann	M[<K
n:dans	>W8V
n:dat	WM3O
n:de	?KYR
n:del	T;j7
n:den	BJDa
n:dentro	:U5X
n:deposito	IG@c
n:depui	E96o
n:des	IG>d
n:despué	FA<m
n:deux	W=<b
n:deve	eMN<
n:dice	ZH<T
n:die	>JRU
n:disdetta	oF?6
n:dispone	Hl>7
n:dit	?aDU
n:donné	ZA@P
n:door	;D8p
n:dopo	>38{
n:du	IS9X
n:dura	>:fA
n:duración	CAt-
n:durante	A>9s
n:durata	69r4
n:durée	58q6
n:duurt	@Bn4
n:délai	SX7O
n:e	X[O@
n:een	[4MR
n:eerste	C?ZL
n:eine	8bJJ
n:einhaltung	gHK:
n:el	=L6k
n:elke	F=:p
n:en	6P"n
n:entro	7a/R
n:er	Y7IS
n:es	P<c@
n:est	M&^U
n:et	GR7a
n:etwa	@HEg
n:euro	H@Ra
n:every	FF9l
n:extend	:HCi
n:factura	DaJB
n:factuur	M9Jd
n:fall	^<AM
n:fee	D_W@
n:first	IH>a
n:for	&<Ui
n:frist	NO7W
n:from	eLF>
n:further	6c5N
n:für	/3]U
n:garanti	MFBc
n:garantie	JC:i
n:garantía	LJBc
n:garanzia	IJBb
n:get	?GFa
n:give	R8>X
n:giving	@LLc
n:graag	_>BK
n:ha	:CXU
n:hasta	GFHe
n:have	K;>h
n:heeft	>ha4
n:höchsten	ADBj
n:i	5T.a
n:ihre	EAGg
n:impayé	?]IJ
n:in	=@"z
n:innerhalb	9OA[
n:innert	FdA>
n:is	;KSW
n:ist	:gM?
n:it's	KH=f
n:jeweil	)CRe
n:jusqu'à	BELa
n:kan	<B>o
n:kann	O@FX
n:klachten	L;Kg
n:komt	DE=i
n:krijgt	2J8m
n:kunt	F>Hj
n:können	L@Lc
n:kündigung	MH@W
n:kündigungsfrist	i@8:
n:laat	7>Er
n:last	>?5p
n:laufzeit	U9a;
n:least	_=>M
n:les	.X8]
n:less	hKK:
n:like	9FaG
n:loopt	<D[L
n:looptijd	FHl4
n:los	6^)V
n:länger	ADHe
n:läuft	1Eh@
n:maar	lJ_-
n:mail	a:;G
n:massimo	DABf
n:may	;JLd
n:me	l?A8
n:mehr	DCHc
n:met	M6D]
n:mindesten	I@Db
n:minimum	@DbA
n:minsten	V>9W
n:mit	Z3.V
n:moet	_]>@
n:moin	O94a
n:moment	ALJa
n:momento	7IHg
n:more	C?Cj
n:muss	aEDE
n:must	I:Bf
n:más	:47x
n:máximo	FB@j
n:mínimo	aB_;
n:na	D:UV
n:nach	;V:V
n:net	Dm1:
n:nicht	dJ=F
n:no	a72N
n:noch	D>5q
n:nog	6c-O
n:non	KW3U
n:notice	iF>9
n:nous	]J:I
n:nuevo	JKEb
n:nur	?>_N
n:o	bFGC
n:oder	CbAH
n:of	;<aP
n:ogni	AF1s
n:om	ES4b
n:on	0>'~
n:once	LAHd
n:ons	a?_;
n:ook	BD@i
n:op	?=S[
n:opzegtermijn	F78b
n:otro	)C7~
n:ou	<9Am
n:over	FB1u
n:overeenkomst	>JaD
n:pagamento	IiB5
n:paid	IdAA
n:par	[01c
n:para	V<3a
n:parviendra	F@Ig
n:pasado	I@Je
n:payable	ItE,
n:pec	lGB9
n:pendant	@8Cj
n:per	V(TR
n:periodo	;CUR
n:più	?T.c
n:plazo	@Cm;
n:please	XmH/
n:plus	R37_
n:poi	9JDj
n:por	90Ua
n:pour	39Za
n:preavviso	IF;_
n:primero	HBAg
n:prorroga	KK<_
n:prorrogado	FLDc
n:préavi	o9*;
n:prévenir	4FBm
n:può	8FGn
n:que	].4U
n:queda	<EAl
n:raccomandata	dJJ=
n:rate	WB@V
n:reclami	L@Ed
n:recommandée	aNJ@
n:reconduction	=ECk
n:reconduit	JK<b
n:renew	BH7n
n:renouvelé	WM=T
n:renueva	?L8k
n:repart	AJ7m
n:report	D?Jd
n:resta	DF<j
n:rinnova	8M:n
n:rinnovo	TI<[
n:rispondiamo	MEGb
n:roll	BL4m
n:régler	HgJ8
n:résiliation	iLF6
n:sagt	fLJ;
n:salvo	mKK3
n:schriftelijk	f5EF
n:se	/GHi
n:seit	HA@e
n:sera	6>7t
n:si	"5Nm
n:sich	2H5v
n:sie	SH2Y
n:sigue	EK8k
n:sind	>X3V
n:solito	EBFd
n:somme	MdK=
n:sont	@XBR
n:sous	?P<a
n:spätesten	aD@K
n:stilzwijgend	5K5r
n:su	7BWV
n:successive	;J6o
n:sur	ILFa
n:take	C:?o
n:te	Te5@
n:telken	,E.~
n:term	2Mo5
n:termijn	bARE
n:terminat	aMM>
n:termine	8]6N
n:than	P=<_
n:the	E/Gg
n:then	BH3o
n:tiene	=5=s
n:time	9HDj
n:to	KT.Y
n:tot	I:<h
n:tous	L@Db
n:tout	;AAn
n:trascorsi	F4@l
n:tu	WEa<
n:twelve	@HYM
n:tácitamente	FM;i
n:u	AaHJ
n:uiterlijk	aC>F
n:um	:H:m
n:una	W0TL
n:und	]X3G
n:unles	uHI+
n:unpaid	KD=i
n:uns	l:B<
n:us	WA?W
n:uw	BAJb
n:va	RI1_
n:vale	96]K
n:vanno	F>>f
n:vast	EEbC
n:verlängert	6K<o
n:vertrag	=BbI
n:vez	A8Cp
n:von	KN9[
n:voor	%9aS
n:vos	E?Fb
n:votre	96TW
n:we	]5<O
n:weer	<C1t
n:weitere	AHDg
n:wel	iKF9
n:werden	H4If
n:which	?IVR
n:wie	;;7r
n:wieder	JB<b
n:wij	=8Al
n:will	>ECg
n:wir	E)>o
n:wird	Q-XZ
n:with	AGBg
n:within	=X<W
n:worden	ED=i
n:wordt	6R_I
n:writ	k>H<
n:write	W@HO
n:wurde	;EcE
n:ya	=H>m
n:you	V'^Q
n:your	<1dL
n:zijn	W_@D
n:zit	CF=h
n:{x}	I9YR
n:¤	>R"m
n:à	Me>E
n:è	.3Sd
p:!	?5XV
p:%	1KG^
p:.	EFHg
p::	ST=T
p:;	5F6s
p:?	V"4m
p:a	G8YW
p:ab	5R=d
p:abo	O@UN
p:abonnement	7KbM
p:about	O?aE
p:accident	HH>g
p:account	H>PZ
p:advance	G=Ee
p:af	Q>=^
p:afschrijv	L=Lc
p:after	D8Ic
p:alla	K6=i
p:alle	F>Pa
p:almeno	F<Fk
p:altri	TE@T
p:an	76Kl
p:anche	DQ=a
p:and	<FFg
p:annual	EILa
p:année	eY;=
p:ante	J2>k
p:antelación	AEGi
p:anual	F]?J
p:anualidad	9AGl
p:any	>L=_
p:app	[<7W
p:apply	DJGc
p:aprè	PJ?[
p:arrive	U>5a
p:art	Q-Jb
p:artikel	M4Se
p:as	aRM?
p:ascensor	Ja2_
p:assicurazione	K@9e
p:au	QN6X
p:auch	S>IY
p:auf	D"^X
p:auszug	MTd8
p:auto	U[>H
p:automatico	c89M
p:aux	OZa9
p:avant	@A7n
p:avanti	hKL7
p:avec	>^SC
p:avez	M=Ad
p:avis	@>R^
p:año	a:7[
p:b	J=PW
p:back	@@_G
p:bail	LG?a
p:baja	BHBe
p:balance	G0XY
p:banco	LC<b
p:bank	?EHd
p:barca	Q[]:
p:basta	<GUT
p:be	2CSa
p:before	0?3~
p:beginn	HFc=
p:beginnt	]JS>
p:bei	*N>j
p:beide	O<Id
p:bent	G?Hh
p:bescheid	CE@c
p:betaalt	CT>U
p:betal	^[5@
p:betalen	@P>Y
p:bien	J=He
p:bij	,/aa
p:bitte	IM8_
p:blijven	W^a7
p:bonjour	E8l5
p:brauchen	:BHj
p:brief	N?RR
p:buiten	SCh8
p:by	?8VZ
p:c	M:QU
p:c'est	PY@L
p:cada	]@EM
p:caldaia	IF<j
p:call	@QaJ
p:can	;;If
p:can't	JLFa
p:canone	JBBh
p:capital	G<]H
p:card	<E_G
p:carga	?=bC
p:cargo	V];F
p:carta	L9El
p:carte	ZSd5
p:cas	HBEe
p:casa	9@@k
p:ce	<FEd
p:cette	<0<v
p:chaque	R>Ja
p:charg	=IVT
p:che	_,RI
p:chf	HjJ7
p:chi	T4;a
p:ci	[Q]<
p:claim	F:Jg
p:cliente	S78c
p:clos	VK@Z
p:come	aYO:
p:como	O9H^
p:compte	8.8{
p:compter	Ea9H
p:comune	;@iC
p:con	T<NT
p:conclu	WI:[
p:condizioni	OC=_
p:contract	L=l;
p:contrat	k-;B
p:contrato	J;UT
p:contratto	M3M[
p:correo	W^;D
p:corte	HA@h
p:court	YK<P
p:cuenta	8K;f
p:cuota	BI=b
p:customer	UB3d
p:d'année	iII6
p:da	^O.K
p:daarna	T>/_
p:dag	@?:n
p:dal	>BaJ
p:dalla	L<Al
p:dalle	QS=X
p:dan	UK&a
p:danach	bHIB
p:dann	Z8<P
p:das	HEaJ
p:dat	cN>G
p:date	An.?
p:day	EHFc
p:days	FD@k
p:dear	EFc?
p:debit	>JLe
p:dei	V9SU
p:del	J]%X
p:dem	C77s
p:den	]<TG
p:derzeit	hKK9
p:des	;6Ue
p:descuento	A>YV
p:desde	9R%c
p:despué	8Y9a
p:deux	]<WD
p:deve	LG4i
p:deze	RU4S
p:di	?FRY
p:die	E^8R
p:direct	=HIh
p:dit	SE9_
p:do	ET6Z
p:doen	Wa>A
p:doet	G?Ak
p:domain	RaG@
p:don't	Xa;C
p:dont	M?<g
p:dopo	I3+n
p:dos	Fd=H
p:due	/^=V
p:dura	bT>D
p:durata	J?aN
p:dus	;[WL
p:duurt	5DYX
p:délai	A_5N
p:día	K9YQ
p:e	_O>N
p:een	DA7k
p:eens	D:^K
p:eerste	M;<l
p:efecto	<HZV
p:ein	F@.o
p:einddatum	;=?j
p:eine	R^P@
p:einen	C5?p
p:einer	=7@t
p:einfach	aIDC
p:elle	b8NH
p:ende	Q.UR
p:ends	9JFk
p:entro	;%Du
p:equipo	U8LV
p:er	WeP7
p:era	I<Ah
p:erstellt	HCCc
p:es	JX=P
p:escrito	GIHb
p:essere	G?Cm
p:está	X8>W
p:euro	Vbb2
p:example	FX7X
p:facturé	R<I[
p:faire	F=K^
p:fait	LJEa
p:fatta	C@Ga
p:fecha	6/aU
p:fee	<J9c
p:fin	a8<P
p:fixed	HICb
p:fois	K8cC
p:formule	[F6S
p:fr	F]a7
p:frau	B:Lc
p:free	L@[L
p:frist	;4U_
p:from	XA:_
p:fällig	TC@V
p:für	Q_3K
p:gaan	ZK?Q
p:garage	ZH^>
p:garantie	@<=i
p:garantía	I8Cl
p:gas	=C=e
p:gegen	E6Ai
p:geht	?_:W
p:geld	RH:c
p:gentile	@BAg
p:genügt	JCIc
p:geschlossen	QI:^
p:gezahlt	DBHf
p:give	EGHb
p:già	YA2_
p:gli	=9?p
p:goed	G:Ia
p:goes	R>^B
p:good	PI:e
p:gracia	G>Na
p:grati	A<RT
p:h	6JDj
p:ha	mT.9
p:haben	J2[R
p:hace	Wb7=
p:hallo	G<9m
p:has	CO5a
p:hasta	X(*e
p:hat	M<_G
p:have	Gb?K
p:hay	M;C[
p:hebt	>>YO
p:heeft	:Ph>
p:het	GJ2g
p:hoeft	FCGa
p:hora	>CEj
p:hábil	KBGd
p:i	8XSN
p:i'm	AX2a
p:ich	YA<X
p:if	>M6e
p:ihnen	SK8V
p:ihr	a,_C
p:ihre	aVN=
p:im	Q2Ba
p:inachtnem	@LGa
p:includ	@HGh
p:información	G>Na
p:innerhalb	<[?P
p:instruction	PB>a
p:is	)HEs
p:ist	K@9b
p:iva	JfD=
p:ja	DC2o
p:jaar	[O5N
p:jahr	caD8
p:janvier	W9bF
p:jeden	ID?h
p:jeweil	i^J1
p:jullie	aJ?L
p:jusqu'au	L;D]
p:jährlich	^LW9
p:kan	H7H_
p:kann	I>>g
p:karte	JB:e
p:keep	SI9^
p:keer	IcK>
p:keine	a><L
p:kleine	P^4P
p:know	GKBc
p:kosten	KN9[
p:krijgt	BW?^
p:kunt	?T4_
p:l'abbonamento	cHBA
p:l'anno	VB=X
p:l'avance	IF@g
p:la	<VWP
p:laat	Ia=J
p:lang	KE8l
p:las	G?7i
p:later	D55v
p:laufende	8CaE
p:laufzeit	R>e<
p:lease	^Ha;
p:least	CJAh
p:legal	HG;i
p:lei	aE:I
p:letter	AdSA
p:lettre	G>Ck
p:like	8GMa
p:list	UB<W
p:lo	Fd,M
p:local	N8RY
p:loopt	V70W
p:los	>%@w
p:läuft	R6:[
p:m	>PaP
p:ma	H;'v
p:maand	Sa1N
p:maar	:]8Q
p:mail	D;WU
p:man	LFBa
p:mancanza	>8@o
p:marzo	[B[?
p:me	I@4i
p:meer	U,La
p:melden	R[?H
p:mensual	RaC@
p:merci	^?LJ
p:mes	VcZ5
p:mese	]>@N
p:met	I(^R
p:meter	FaKD
p:mindestlaufzeit	a:EL
p:minimum	CFIe
p:mise	>ZRI
p:mit	K77j
p:moet	IC?h
p:moin	E:@o
p:mois	:ESa
p:moment	@UB[
p:month	U@TL
p:more	I@SW
p:muss	GH@e
p:must	BC?n
p:muy	@=WV
p:más	cbJ7
p:möchte	<MJg
p:müssen	L99i
p:na	I@I^
p:naar	C^a9
p:nach	RZ8K
p:nada	h==A
p:natural	IZ7O
p:nel	HF<g
p:new	C)Nn
p:next	O?FZ
p:nicht	FE*h
p:niet	UY+N
p:nieuwe	^aI=
p:niks	[JY>
p:noch	3IZM
p:nog	9^YF
p:noi	a9FG
p:non	X.IU
p:nos	QG9Z
p:nosotro	aCV?
p:nostro	PB9f
p:not	?FEd
p:nota	;WKQ
p:notice	AD@k
p:nulla	VL;Z
p:number	EDAk
p:numero	==^K
p:nur	W[=H
p:o	-URU
p:oder	W@?V
p:off	2Q]J
p:offerta	3JFj
p:oficina	[a<?
p:ogni	CCFg
p:ohne	a=:T
p:oltre	C[=M
p:once	G@N]
p:only	?A4t
p:ons	2<XT
p:ont	aL[;
p:onze	Iaa<
p:ook	aR8J
p:op	O@IZ
p:opzeggen	9F4r
p:opzegtermijn	>A2s
p:or	SW2Q
p:ore	MR]@
p:otro	o;98
p:our	HR6_
p:over	J^?L
p:overeenkomst	_I2Q
p:p	I==h
p:pagamento	B>Ei
p:paid	@=aL
p:paiement	K<Ff
p:para	T8HT
p:partir	F?_J
p:pas	RaM<
p:pass	9DDh
p:passé	=FJh
p:pay	;;T[
p:payment	@R=Y
p:pec	JCGf
p:per	OC>_
p:period	U@<^
p:petit	IIi5
p:peut	?FCh
p:pièc	Y@@^
p:più	5HTZ
p:place	S@NQ
p:plan	_5UC
p:plazo	W1;a
p:please	>FAj
p:plus	Y6SP
p:poi	iX=6
p:police	cGBD
p:policy	@A=n
p:polizza	L:]L
p:por	jXC:
p:posto	QVY@
p:pour	aH>P
p:preaviso	5BTa
p:preavviso	FAJf
p:preisgarantie	>DWU
p:premium	ITb;
p:presente	PQ1a
p:prezzo	;HU_
p:pric	CFLd
p:price	?FHi
p:prima	5JUZ
p:primera	ICEf
p:print	EIGc
p:prix	F@VX
p:prélèvement	X;SL
p:próximo	>Y;X
p:puede	H5>o
p:put	HF<i
p:può	>9YU
p:période	ZA@P
p:póliza	YD9Q
p:quando	:B]Q
p:quello	dCEB
p:qui	;aW@
p:quindi	aBNB
p:r	@ELa
p:rappel	HcP>
p:rata	D]?L
p:rate	;;R^
p:read	DHDe
p:recesso	DCMd
p:recibo	KW:Q
p:recommandée	HLEa
p:reconduction	9FCl
p:reconduit	]F@L
p:regola	EF?i
p:reken	aG<F
p:remplacement	GCBc
p:renew	?A<m
p:rent	Q@>[
p:rental	H@L^
p:resta	HL:^
p:reste	;a@P
p:retard	N;Kg
p:return	[@@Q
p:rien	QW9V
p:rinnova	]D?I
p:rinnovo	OC8_
p:rinuncia	IEHa
p:réception	HaFD
p:réclamation	DIGb
p:s	J=9j
p:sa	Ga@F
p:salvo	F:Jl
p:samedi	Z@BT
p:sans	I3S^
p:sarà	@<=m
p:satzung	VNa@
p:sauf	OD@a
p:scade	JG5_
p:scadenza	KA?b
p:schade	V8TN
p:schreiben	GBCd
p:schriftelijk	WF=T
p:schrijven	<EEe
p:se	UJ=T
p:season	NM;f
p:sein	FIDc
p:sera	M8WO
p:serve	AD>m
p:service	G?aJ
p:servicio	Qa?E
p:should	ED@k
p:sich	iX@5
p:sie	A"Bt
p:siempre	Z?ML
p:sigue	a2RK
p:siguiente	]9a8
p:sin	K83f
p:sind	P[b9
p:so	]aB<
p:solde	K@Jc
p:solo	HR^?
p:son	N9Hf
p:sono	[hR1
p:sonst	>KRV
p:sont	V2<f
p:sous	DGAf
p:spese	9hMA
p:spätesten	F<Gj
p:stand	LDd<
p:statement	OCFa
p:sua	9G:p
p:t	JL,a
p:tacitement	_G?J
p:tag	cKCB
p:tard	@4Hp
p:tarde	F@Ch
p:tarif	:BRe
p:tarifa	?CJa
p:tarjeta	NY^;
p:team	9<?n
p:tecnico	JHCa
p:tegen	P:aL
p:tempo	6BFj
p:ten	JGDb
p:tenant	KJ<g
p:term	JjU2
p:terme	cFCD
p:termijn	?JEa
p:termine	_:EL
p:than	<84v
p:that	<7Md
p:then	QT@R
p:they	>HDh
p:this	A=Gg
p:ti	]W;Q
p:tiene	SABb
p:tot	FY@S
p:total	Ms,6
p:totale	GV=S
p:toute	BL>g
p:transferencia	G]9L
p:tu	<;eC
p:término	^=<Q
p:ufficio	ICEb
p:uhr	I2Ed
p:un	K"7~
p:unbestimmte	L<M_
p:und	TR0V
p:under	LU;S
p:une	=B]T
p:unit	O@<^
p:uns	NE2c
p:up	H;_K
p:us	5:;~
p:usted	A2;{
p:uur	CT)k
p:uw	4=XZ
p:v	A59t
p:va	a<AK
p:van	EP9a
p:vanaf	A4Do
p:vast	W@[C
p:vencimiento	T;;b
p:venerdì	c?EF
p:verlengd	[E?N
p:verlängert	fFI:
p:verzeker	T<Aa
p:vez	L<=f
p:via	U;LQ
p:vigencia	N??Y
p:vigente	ZF;S
p:virement	R<J]
p:visit	TF;X
p:vivienda	FJDc
p:vom	Z]P=
p:von	[M]>
p:voor	Ib>N
p:voorwaarden	9>Pe
p:vor	<QKa
p:vorher	>;Bp
p:votre	UM^@
p:want	DV>U
p:was	O1>d
p:we	aMKG
p:week	IM2o
p:weg	Z;BS
p:weiter	T2BX
p:weitere	Z<AV
p:wenn	W_@B
p:wer	>LHf
p:werden	AZ:R
p:werkdagen	H>9m
p:weten	B>QZ
p:what	Gd=B
p:where	EHFe
p:wieder	R9Ia
p:wij	3d;O
p:wil	FE5g
p:will	G6UU
p:wish	IKFb
p:with	5RRU
p:within	<Q:d
p:without	KBGa
p:wordt	aV/E
p:work	?;1z
p:writ	KHDb
p:write	CGKe
p:wurde	QC?Z
p:x	J:?g
p:y	VW>L
p:ya	@0@o
p:ze	IBDh
p:zelf	8T;_
p:zijn	9T7[
p:zit	EDFb
p:zonder	YiD2
p:zu	DaAN
p:zum	E7Nd
p:zur	aQDC
p:{x}	R@J]
p:¤	DaKG
p:º	_L=S
p:è	WM<R
p:échéance	eD2E
p:écrit	LGGa
p:été	aVa5
p:être	E=WY
p:über	HLf>
p:⏎	5L[X
s:# #	?+Ih
s:# :	QN;Z
s:# a	:Rd?
s:# days	JFEc
s:# de	9a_A
s:# der	C[@P
s:# die	F<dE
s:# for	LIBa
s:# in	L@;h
s:# klachten	OCIa
s:# la	7XK]
s:# le	D^V>
s:# les	LbEB
s:# per	JC2r
s:# the	QQ^?
s:# your	H6Q]
s:# {x}	BS>X
s:# ¤	EC:d
s:# ⏎	+R;e
s:. #	BG<f
s:. a	]^6B
s:. art	@8cG
s:. caso	S8<b
s:. contract	9HWP
s:. contrato	<JaI
s:. contratto	FIg:
s:. dat	IcB@
s:. de	=IJ]
s:. die	:@[S
s:. el	J8Bc
s:. en	E@Ej
s:. est	:HP^
s:. garantie	LMAa
s:. garanzia	IJ>e
s:. i	G<aJ
s:. il	G/^S
s:. in	@Q?c
s:. is	<PG[
s:. je	Qc9D
s:. krijgt	<_DN
s:. kunt	>KIf
s:. la	GbAH
s:. law	CBEj
s:. le	:I9k
s:. lo	86;w
s:. melden	FAJa
s:. no	XE?Q
s:. non	]_C;
s:. reclami	M7Gk
s:. se	V<8V
s:. sie	^V>B
s:. sind	?ZBP
s:. su	KF=e
s:. u	Aa:N
s:. vertrag	>JWS
s:. votre	CCj:
s:. vous	O]h1
s:. we	AKJa
s:. wer	AC@i
s:. will	??Gl
s:. you	=ACo
s:. {x}	AE<l
s:. ⏎	^E:P
s:: #	DJ?c
s:: .	HJ5a
s:: con	?B?j
s:: de	9D_O
s:: entro	A6YX
s:: sous	LDGa
s:: {x}	4?9s
s:: ⏎	XV>O
s:; la	=JBi
s:? het	V2?a
s:a de	D;Q[
s:a del	>A?n
s:a indeterminato	?KI_
s:a of	O=ZI
s:a prórroga	hJH:
s:a que	dNM<
s:al .	V>IO
s:and a	IcP=
s:are for	MI>f
s:art #	E@WT
s:at time	aKL@
s:au .	@<9q
s:au de	C49t
s:be in	C<Ii
s:bis .	NF>Z
s:bis ⏎	Y?[C
s:by at	bMM=
s:cliente en	KGFa
s:con antelación	mGC1
s:con de	<KFh
s:contract on	FLCc
s:contratto durata	>JGa
s:dan u	=>XS
s:dans délai	@T>W
s:date ⏎	Ih9:
s:de al	H@Hd
s:de binnen	N<Lf
s:de con	6CVZ
s:de en	Pa<F
s:de is	>Z@S
s:de part	XE:O
s:de se	D=TV
s:de van	G6bH
s:de wordt	>TaH
s:de y	<HXW
s:del .	BR9[
s:del al	aG:N
s:del en	<HGi
s:der ist	E9Re
s:der und	eBG@
s:des :	DFAc
s:di in	bA>H
s:di non	AF;i
s:die beträgt	GFf?
s:dit binnen	OdN=
s:du :	>=Eb
s:du de	?BUX
s:durata il	KMd<
s:een van	TE@W
s:eine von	>[OL
s:el .	(QPW
s:el con	T<ZK
s:el de	@@N_
s:el del	cGOC
s:el podrá	>CHi
s:el que	8]WM
s:el y	JE?a
s:el ⏎	K6WM
s:en daarna	FL=b
s:en jusqu'au	EKAa
s:en plazo	?A6n
s:en {x}	;L@l
s:en ⏎	^?^?
s:er mit	^NN@
s:est dans	M?Hd
s:est par	;LEg
s:est pour	AGo2
s:for .	CMIb
s:for further	TH6[
s:for period	@M@d
s:for than	JKIa
s:for to	@C=h
s:for unles	kKL4
s:fr #	CgA=
s:ha di	BKaF
s:hasta {x}	O:3e
s:het .	A]<L
s:het binnen	<NDa
s:il .	<WTM
s:il a	DE5n
s:il di	3?>l
s:il può	CEFe
s:il si	BKBc
s:il è	?^YB
s:in .	[T@H
s:in :	FBf=
s:in di	RT?P
s:in e	YHa>
s:in last	DDHe
s:in momento	9IGf
s:in within	C>Lh
s:inachtnem een	bMI@
s:innerhalb {x}	GkF9
s:is .	BQ6]
s:is {x}	A_7L
s:it for	HM@e
s:jederzeit einer	5HJk
s:jeweil {x}	aNM>
s:la .	XN7V
s:la :	DCGc
s:la al	CFJa
s:la de	9B^P
s:la del	:4Ye
s:la des	><=q
s:la di	Aa[?
s:la en	9PBe
s:la in	CAaE
s:la le	VcA>
s:la per	@BQV
s:la se	aVDC
s:la va	cGFD
s:la è	<C:k
s:las se	9SJ]
s:laufzeit {x}	^H<I
s:le .	96VV
s:le avec	6FCl
s:le de	<QJX
s:le et	TJ6Z
s:le peut	:HFj
s:le que	>G_H
s:le si	FDFb
s:le un	Bb;B
s:le {x}	IG8j
s:les .	I@UU
s:les de	J:Fi
s:lo con	NH=Y
s:lo in	BFGe
s:los de	G@>k
s:los se	FADh
s:met van	dG8C
s:must it	aIG@
s:ne pas	=;ZR
s:nicht .	ADCi
s:nicht einer	gMI8
s:niet .	>BHf
s:niet met	H;Jg
s:non .	KDKa
s:non disdetto	cOH@
s:not .	FIFa
s:of #	JX>O
s:of .	A=Bo
s:op .	C?1k
s:op {x}	7?<u
s:op ⏎	a9TH
s:oponerse la	gNM9
s:over factuur	M;Lb
s:par de	OBBa
s:par recommandée	iLE8
s:per .	?A0x
s:peut le	9IGh
s:please within	LfK:
s:poi avanti	_F=L
s:por con	fJD;
s:por de	U@TI
s:por más	aNN@
s:que de	bKBB
s:que el	G>aK
s:renew successive	@L?e
s:renew you	iLH7
s:renew {x}	aJFD
s:rinnova {x}	aOO@
s:runs {x}	MH=_
s:sans de	JH=g
s:sauf donné	bKE@
s:scade {x}	FCaJ
s:se a	Z]Y8
s:se en	6)>~
s:se par	aB>I
s:se por	;@bS
s:se prorrogado	FLDc
s:se tous	LAEa
s:sera pour	AJ@e
s:si di	JL>a
s:si entro	J<Hk
s:si in	LJ>g
s:si per	CKaA
s:sich {x}	dIK=
s:sofern nicht	aLHC
s:su .	B8>l
s:successive of	;J6o
s:sur compte	D=@d
s:t {x}	AC;f
s:te .	@W:W
s:termina {x}	LG<]
s:thank for	NNBa
s:that you	=[LQ
s:the for	@LAk
s:the has	mFR5
s:the may	>HHi
s:the period	N<WO
s:this ends	KMCa
s:to and	>bAF
s:to for	@J<n
s:tot met	?LBi
s:total #	Bb%L
s:u niet	XC?R
s:un di	OQ?P
s:un se	@;Ii
s:una de	a?a8
s:und sich	YI9R
s:unles give	hMN8
s:unter einer	dKL=
s:up {x}	GGbA
s:uw .	KV8Y
s:uw is	IF5l
s:van .	GDCa
s:vanno entro	M?Mc
s:vous de	Ea[9
s:we'll you	HKCa
s:wenn nicht	Z^I;
s:wij u	FcCC
s:will you	FFEe
s:wordt voor	TJh3
s:y de	Aa[?
s:y el	:_WA
s:y la	7IGl
s:year {x}	GKCd
s:you a	DABg
s:you us	cLK?
s:your .	EAEe
s:your for	NK5k
s:your is	E;dE
s:your runs	EMCc
s:zonder kosten	LcM=
s:zu .	015}
s:zum und	hGF:
s:{x} #	*a^G
s:{x} .	ND<a
s:{x} aprè	HI?b
s:{x} daarna	AA=f
s:{x} danach	;=XS
s:{x} de	3@][
s:{x} durata	FFj5
s:{x} een	aHFF
s:{x} en	@C4q
s:{x} ende	CJ=i
s:{x} het	?ETX
s:{x} il	/CFm
s:{x} in	?H:i
s:{x} is	QH;]
s:{x} kündigungsfrist	fC>:
s:{x} la	>OTW
s:{x} le	<[?[
s:{x} les	I?Bf
s:{x} que	WH;T
s:{x} renew	[I:Q
s:{x} se	BE6i
s:{x} si	Y<;Q
s:{x} the	NB+h
s:{x} then	BMHa
s:{x} u	N5TZ
s:{x} una	FJg;
s:{x} uw	NY>N
s:{x} we	@FJi
s:{x} wordt	aJ;I
s:{x} {x}	Z5"f
s:{x} ¤	KX@R
s:{x} à	GKAb
s:{x} ⏎	B<Jc
s:¤ .	0X_G
s:¤ for	FFAf
s:¤ if	LaEB
s:¤ per	G@8i
s:¤ ⏎	@_EG
s:à de	[a=>
s:à le	GLDa
s:à moment	2>Bs
s:à pendant	H?Ae
s:è per	7INa
s:être dans	M?Nb
s:⏎ .	6Sf>
s:⏎ are	MFEa
s:⏎ de	Gm7A
s:⏎ der	A:Ze
s:⏎ en	KCBd
s:⏎ innerhalb	LBJa
s:⏎ invitiamo	NeJ:
s:⏎ is	FX?L
s:⏎ obra	KCBd
s:⏎ pay	NaN?
s:⏎ que	ZI5U
s:⏎ term	IAf8
s:⏎ u	L>Ce
s:⏎ you	IX;U
s:⏎ {x}	<3Mc
t:# # #	Q=VQ
t:# # ⏎	Ff6D
t:# % ⏎	LACb
t:# . de	FUb@
t:# . le	I;SZ
t:# . ⏎	E=Qa
t:# durata .	KMd<
t:# eur ⏎	EdSB
t:# euro .	Ra]=
t:# ¤ .	VL;V
t:# ¤ ⏎	CM)e
t:. # :	ERb@
t:. # die	DJaB
t:. # il	E@Ha
t:. der vertrag	@LYO
t:. el contrato	<JaI
t:. if you	ABGh
t:. il contratto	FIg:
t:. in caso	IDDe
t:. si el	LD@a
t:. we will	C@Kg
t:. ⏎ #	I?+r
t:. ⏎ art	@8cG
t:. ⏎ il	?9Ph
t:. ⏎ la	9cIE
t:. ⏎ le	7Y=Z
t:. ⏎ se	5=>t
t:. ⏎ si	ABFk
t:. ⏎ votre	EDcA
t:. ⏎ we	BLKa
t:: {x} .	NG=]
t:: {x} ⏎	Z=AU
t:? laat het	A@Ki
t:a la prórroga	hJH:
t:a meno que	dNM<
t:a tempo indeterminato	?KI_
t:a term of	HIc@
t:and renew for	XI=S
t:art . #	E@WT
t:bis {x} .	NF>Z
t:bis {x} ⏎	Y?[C
t:con preavviso di	FH<c
t:con una antelación	mGC1
t:con {x} de	GLHa
t:contract ends on	FLCc
t:dans un délai	BQ@W
t:de más de	MHEa
t:de plus de	LKDa
t:de votre part	IG@g
t:del {x} al	aG:N
t:dit bedrag binnen	OdN=
t:durata . il	KMd<
t:een termijn van	eB<I
t:el plazo de	FI@a
t:el {x} .	-1Q_
t:el {x} y	PE@[
t:el {x} ⏎	K6WM
t:en cas de	B>Gi
t:en el plazo	FI@a
t:en met {x}	;L@l
t:en un plazo	E9>n
t:for a further	TH6[
t:for more than	JKIa
t:for successive period	@M@d
t:for up to	LECf
t:for {x} unles	kKL4
t:fr . #	CgA=
t:ha durata di	BKaF
t:hasta el {x}	2>9r
t:il {x} .	@ZSK
t:in caso di	A<Bp
t:in qualsiasi momento	>IHb
t:in the last	EHKa
t:in writ within	C>Lh
t:inachtnem van een	bMI@
t:innerhalb von {x}	GkF9
t:is renew for	ELCf
t:jederzeit mit einer	5HJk
t:jeweil um {x}	aNM>
t:laufzeit bis {x}	^H<I
t:le {x} .	::[N
t:le {x} et	TJ6Z
t:le {x} pour	GKd:
t:les {x} .	I@UU
t:met inachtnem van	dG8C
t:nicht mit einer	dML:
t:niet eens met	J>Kc
t:not less than	fLK<
t:of ¤ #	JX>O
t:op {x} .	D@4h
t:oponerse a la	gNM9
t:par lettre recommandée	iLE8
t:please pay within	MbL>
t:poi va avanti	_F=L
t:por {x} más	aNN@
t:renew for successive	@L?e
t:renew for {x}	aKHC
t:scade il {x}	FDaH
t:se prorroga por	ZJ=P
t:si rinnova di	NN@]
t:sich um {x}	dIK=
t:successive period of	?L;h
t:sur votre compte	D=@d
t:t m {x}	AC;f
t:termina el {x}	LG?[
t:thank you for	NNBa
t:this contract ends	KMCa
t:tot en met	?LBi
t:total ¤ #	C_%O
t:un délai de	]U?H
t:un plazo de	RT5V
t:un préavi de	WD@P
t:unles you give	hMN8
t:unter einhaltung einer	eLL<
t:up on {x}	ILc>
t:wenn er nicht	[@JO
t:your membership runs	GMDb
t:zonder extra kosten	MaM@
t:zum {x} und	aMIB
t:{x} . #	5<Wa
t:{x} . il	;GHd
t:{x} . la	9EaQ
t:{x} . les	JBDe
t:{x} . si	F?Ea
t:{x} . then	BMHa
t:{x} . ⏎	9@Q_
t:{x} al {x}	aG9O
t:{x} and is	TJ?W
t:{x} and renew	aI=N
t:{x} en wordt	aL<N
t:{x} unles you	bON>
t:{x} ⏎ kündigungsfrist	eD>;
t:¤ # .	>RaB
t:¤ # for	FFAf
t:¤ # if	LaEB
t:¤ # per	G@8i
t:¤ # {x}	D8Me
t:à tout moment	2>Bs
t:⏎ art .	:NXO
t:⏎ la invitiamo	NeJ:
t:⏎ please pay	NaN?
t:⏎ zahlbar innerhalb	LBJa
unit:day	Bu"[
unit:month	X"fT
unit:week	_/0b
unit:year	"*cy
w:!	J%,u
w:#	>NSV
w:%	<<Di
w:.	AAMj
w::	?FRa
w:?	/XPM
w:aan	8RIa
w:aangegaan	GLh8
w:aangetekend	_8Ba
w:aangetekende	YG>P
w:ab	Ga6K
w:aber	SA@Y
w:ablauf	a7AO
w:abo	X?VF
w:abonnement	@@ZM
w:about	J3Fg
w:abzug	MfF:
w:acuerdo	X@DY
w:afbetalingsplan	EGDe
w:after	<X2_
w:agence	N:=f
w:agreement	SMg8
w:ahead	b<8G
w:al	VV:O
w:algemene	I<ZO
w:all	D=aE
w:alle	Q86i
w:alleen	eJ:C
w:allow	:Z8Q
w:almeno	O?Aa
w:alor	93aN
w:als	a&;V
w:also	@KVZ
w:altrimenti	7aEH
w:am	>NaJ
w:anche	aA/W
w:ancora	QD<c
w:ander	R:NR
w:anno	kLW1
w:annual	ST@O
w:annuo	II6f
w:année	WV^9
w:another	GH3i
w:ante	R"(i
w:anticipación	M@BY
w:anticipo	[@RF
w:anualidad	hLB9
w:any	VD:V
w:apply	@EFd
w:aprè	4V"f
w:are	ZU(R
w:arrendamiento	[Ja=
w:arrendatario	XC@O
w:arriva	H?M^
w:arrive	BKh;
w:article	=MId
w:as	^D4O
w:ask	;LIh
w:assureur	LLCb
w:así	U;0]
w:auch	KeS=
w:aufhören	dIF=
w:auto	H@RX
w:automatisch	MK9f
w:automática	JG@[
w:automáticamente	VG>]
w:aux	F;2t
w:avant	a-=Q
w:avanti	eEQ@
w:avez	;IYL
w:avis	P+Ha
w:avisa	8KIj
w:aviso	W76Z
w:avviso	6IFj
w:año	X?WI
w:back	C:7q
w:bailleur	BICd
w:balance	HN>a
w:banco	9S5b
w:bank	B>Al
w:basta	O_j1
w:because	ZF[@
w:bedrag	CX8Q
w:been	NC-k
w:before	R@>Z
w:begleichen	LhL8
w:bei	SG2[
w:beim	G?TW
w:bent	5;Pb
w:bericht	8F>j
w:berth	WJa@
w:betaal	NeM;
w:betaalt	=jI?
w:betrag	@dFF
w:beträgt	EDdB
w:bewaar	GE;j
w:bezorgd	McN=
w:bezwaar	K4Ln
w:bij	1QC_
w:bijna	BFf=
w:bill	FaBJ
w:binnen	8_-W
w:bisogno	DFf@
w:bitte	>Q9a
w:bleibt	C@7l
w:blijft	;>5o
w:blijven	F@<j
w:bond	D:aG
w:box	aZQ9
w:brauchen	bADB
w:brief	p]H,
w:burofax	aWM?
w:but	=X<X
w:cada	F<Ja
w:calendario	aa?9
w:call	Q@BY
w:can	X=SM
w:canone	P;3i
w:card	FHaC
w:carencia	CC5m
w:carry	?FUZ
w:carte	=D5g
w:cas	C,Dk
w:casa	5:9u
w:caso	P*0i
w:ce	Xj2C
w:celle	XDd8
w:certificat	GG=k
w:certificato	GH6m
w:cessazione	J;L_
w:charg	EG>g
w:check	HCBd
w:chi	gN>A
w:chiedere	H<Ck
w:chiusura	LBCf
w:ci	WaK>
w:cierre	i@?<
w:cirugía	FD:i
w:claim	EA:q
w:client	P>.h
w:cliente	<;Ei
w:close	_@HG
w:cobertura	9V5a
w:code	9KDf
w:come	G5aL
w:complaint	K?Id
w:completion	RsI0
w:compte	]T:F
w:compter	?ONX
w:comptez	I?Aj
w:comunica	^F_;
w:conclu	JJeA
w:condition	aZQ=
w:conservé	B=>g
w:consommation	;JGg
w:contester	I9Di
w:continu	_Gb3
w:conto	R>9d
w:contract	^Oc3
w:contrario	aT>E
w:contrato	J5[P
w:contratto	KLd?
w:copertura	Y>=V
w:correo	VBg6
w:corte	K7Jj
w:costo	H;8m
w:così	MK?[
w:cover	@@RZ
w:cuando	EDDa
w:cuenta	OR>U
w:cuota	A2>t
w:current	Y>KQ
w:customer	SA:Z
w:d	NJ5]
w:d'année	[L^;
w:d'avance	_Ca9
w:da	=fDN
w:dabei	?IVQ
w:dal	3JLb
w:dalla	K[;O
w:damage	KBKa
w:damit	I0Wa
w:dan	L9L[
w:data	Kaa8
w:date	H_W?
w:daten	J@Ib
w:dato	H:Cl
w:davon	NJ@a
w:day	RC<a
w:debe	VXa8
w:deberá	I>Ab
w:della	P^8N
w:delle	R9@a
w:demande	RF=Z
w:demeure	LeCB
w:den	eJ>H
w:denuncia	DT9T
w:deposit	E?Gi
w:deposito	IG@c
w:depui	C73r
w:depósito	XaL>
w:derecho	=X>U
w:derzeit	CDbF
w:des	VJ2[
w:descuento	B^7N
w:desde	AbIF
w:desistir	FKCc
w:despué	8/Gn
w:deuda	L?@j
w:deux	P77l
w:deve	Y5DZ
w:devuelve	L<Kh
w:deze	?pR2
w:dice	^E4Q
w:die	K2Eg
w:diefstal	?:Fj
w:dies	?ZEM
w:diritto	I58l
w:dispone	Gh=<
w:dispose	K<Ff
w:disposez	@^AN
w:dit	>G=d
w:do	YG<R
w:doce	LHd=
w:doen	>:2s
w:doet	hJC:
w:doit	a2Af
w:don't	E>@l
w:donc	Q<9g
w:donné	a;MI
w:door	O9TS
w:dopo	E'Qa
w:dos	G<>l
w:dossier	EEId
w:droit	=L^N
w:due	UL,Y
w:dura	J:dA
w:duración	C?q8
w:durante	?=4w
w:durata	>7q6
w:durch	9IAi
w:durée	F6q:
w:dus	888v
w:duurt	HAj9
w:défaut	Jb@E
w:délai	HU.^
w:dénonciation	W>JP
w:dépôt	HfH=
w:día	@X8Z
w:dürfen	C=Ki
w:een	V:RR
w:eerder	H=RY
w:eerste	H>]I
w:ein	=RAa
w:einddatum	OFaF
w:einde	aA8M
w:eine	CgAF
w:einer	U=AW
w:einhaltung	dGG?
w:einmal	BEaE
w:eintrag	KAFe
w:elke	@=9s
w:elle	g6Z:
w:email	YK<N
w:end	B>P^
w:ende	bHN@
w:endet	OJd;
w:ending	CEp2
w:ends	NG;[
w:ensuite	X?5[
w:enter	=LLb
w:entonc	O>ZL
w:entrega	J@Hh
w:entro	1b6U
w:equipo	F8S_
w:er	S;UO
w:era	;8^U
w:erhalt	DeJ>
w:erhalten	IbJ@
w:es	YO^:
w:esa	GHh:
w:escrito	aBLD
w:ese	aETB
w:essere	=>Pb
w:esta	9bLE
w:este	ST=R
w:está	9D]N
w:esté	GIHb
w:etwa	@HEg
w:eur	FX@T
w:euro	@Ya?
w:every	DE7o
w:expir	PIaB
w:expiry	UJ?W
w:extend	]E=M
w:factura	>aGE
w:facture	GhD:
w:facturé	L3Ee
w:fail	YV@H
w:fait	Z@^?
w:fall	d0MB
w:familia	=BNa
w:fare	>QB[
w:fattura	Ag@<
w:faut	bF?F
w:fecha	Z+QO
w:fermo	E?=n
w:fin	d4GI
w:final	BKLa
w:fine	q=?4
w:fino	JT<Y
w:first	M@LX
w:fix	LDKa
w:fixed	C:bD
w:for	K<Oa
w:formule	CIj4
w:fr	Ch7?
w:frai	>aDO
w:free	DEAe
w:frist	WH=R
w:from	YN9T
w:further	YfR6
w:für	R:RR
w:gaat	=AVS
w:garantie	D;.v
w:garantía	Q:7m
w:geben	BH>k
w:geef	=BIh
w:geen	L9<e
w:gegen	F/Hu
w:geht	hFE=
w:geld	C;Gk
w:gelöscht	LDGa
w:geschlossen	OHj5
w:get	=9=n
w:gilt	M7aD
w:give	S8<Y
w:giving	?LLd
w:gli	Ka8M
w:go	BIHe
w:goed	B:5q
w:graag	^;=N
w:grati	C=8q
w:gratuitement	IE;g
w:ha	:0^W
w:haben	N1Ic
w:hace	8X;S
w:had	Q3RT
w:haga	BADd
w:hai	=Z^B
w:has	U5LV
w:hasta	5JRa
w:hat	M0Ie
w:have	Y,/b
w:hay	k=5;
w:hebben	L6YV
w:hebt	7eY?
w:heeft	IaY?
w:held	MLEa
w:here	S]?F
w:herinner	CcHA
w:hiermit	DhZ2
w:hinweise	G:Ci
w:hoeft	G<YW
w:home	=HFh
w:house	EICe
w:hoy	L;=j
w:huur	?DDe
w:huurder	G>?d
w:hábil	3UOV
w:höchsten	?@@m
w:igual	YHa<
w:ihnen	2U1c
w:ihr	[=GJ
w:ihre	>DCh
w:ihrem	AKGe
w:ik	U;aF
w:ils	MbM<
w:im	VX=K
w:immer	=DQb
w:inachtnem	eH9B
w:informe	CHFb
w:initial	OHc;
w:innert	FdA>
w:interest	G]@I
w:internet	EaV=
w:into	X;aH
w:inviata	J:=e
w:invitiamo	NeJ:
w:invoice	CX?L
w:iscritto	hHD;
w:isn't	OaG@
w:issu	Jca5
w:issue	J[^<
w:it's	X:SL
w:its	PW7U
w:iva	R?6e
w:ja	PB@a
w:jaar	J@]L
w:jederzeit	8GAk
w:jetzt	B@7o
w:jour	J[?N
w:jusqu'au	P9UO
w:jusqu'à	BELa
w:just	>KaL
w:kalenderjahr	OB@a
w:kan	Y<6U
w:kann	Q_>F
w:keine	5E>o
w:kept	LJ@c
w:klachten	J/Ep
w:km	MABa
w:kommen	a_G9
w:komt	P@:e
w:kosten	KDHa
w:kostenlo	HFIb
w:krijgt	.a0Z
w:kunnen	CIFa
w:kunt	>>Dp
w:kwijtscheld	N<Kg
w:können	P2Ac
w:kündigen	[?CK
w:kündigungsfrist	e@7C
w:l	5:<r
w:l'abbonamento	8AYQ
w:l'abonnement	J<K[
w:l'anno	Z@<U
w:l'app	QG;b
w:l'avance	[=KJ
w:l'envoi	@c>C
w:laat	V:@T
w:lang	@.^I
w:langer	;;<n
w:las	IL"i
w:lassen	A?Ge
w:last	F8VS
w:late	GS;T
w:laten	AE=f
w:later	5A?s
w:laufzeit	Q7b?
w:laut	RA?a
w:lavorativi	J2Am
w:lease	OHd>
w:least	SS6R
w:leest	9Hp0
w:left	G>>h
w:legge	DAMa
w:lei	5X3Z
w:les	=R1f
w:let	a@WC
w:letzten	>=;m
w:ley	Fb:M
w:like	WA_?
w:limite	:2?s
w:livraison	U4Jg
w:llegado	aJHD
w:lo	JH0b
w:locataire	_>AO
w:location	?CZS
w:long	_K>H
w:look	GD9l
w:loopt	S;TN
w:looptijd	[Fk/
w:lopende	]IT?
w:los	0["d
w:luego	D==m
w:länger	ADHe
w:läuft	G@]L
w:ma	QU;O
w:maand	AK@i
w:maar	g?[6
w:mail	lQ<:
w:make	A64s
w:mal	S@IV
w:mancanza	F[2W
w:massimo	B8?m
w:matter	FLDc
w:may	:?@t
w:me	b[G<
w:medico	DB2r
w:meer	U6=g
w:meet	@GAi
w:mehr	[;RI
w:meld	A><l
w:melden	@+Ft
w:member	YE>R
w:meno	[><M
w:merci	XbE;
w:mes	8CEm
w:mese	CB9g
w:met	Y1PP
w:metton	MhM7
w:mi	^<VB
w:mindesten	I>Ce
w:mindestlaufzeit	XKa;
w:minimum	?>^L
w:minsten	V>9W
w:mismo	O:VR
w:mit	R:Ha
w:moet	ZE;Z
w:mogen	@ABj
w:moin	a6EQ
w:mois	STa<
w:moment	.B4|
w:momento	2GFl
w:month	=D?l
w:mora	@25t
w:more	S>8a
w:move	M>Da
w:muss	[9<U
w:más	<M4k
w:máximo	A?:q
w:médiateur	LCHa
w:médical	GJ>g
w:mínimo	S>aE
w:möglich	CFGb
w:müssen	MS@T
w:n	VfF8
w:n'a	I>WT
w:na	9Q=_
w:naar	T=FV
w:nach	3a0^
w:nada	P[a=
w:nadat	HbI@
w:natural	9i1I
w:ne	N-6k
w:need	ND<[
w:nel	?]5N
w:net	Bs02
w:netto	Fa=J
w:neue	>DBl
w:new	1<[R
w:next	GF;a
w:ni	>^<L
w:nicht	fKDC
w:niente	AC=j
w:nieuwe	SG<W
w:no	]5RM
w:noch	<1Hl
w:nog	1[*b
w:noi	O@?a
w:noleggio	V>XH
w:norma	H?=l
w:nos	U]@I
w:nosotro	8?Ji
w:not	YX=K
w:noth	QD5]
w:notice	NI7a
w:notifica	DbBB
w:notificación	QR@S
w:notification	L9Je
w:notre	BU;X
w:nous	[L>M
w:nouveau	<H:j
w:nouvell	IK?c
w:nuestra	VX=J
w:nuevo	Z06^
w:nuove	6KEh
w:nuovo	?E=n
w:nur	Z4^@
w:nächste	eWD>
w:o	TY7O
w:obra	E<7n
w:oder	^6=_
w:off	:.Yc
w:offert	G?ST
w:oficina	^UO?
w:oggetto	A9hD
w:ogni	N;/p
w:ohne	LbM<
w:old	IH<g
w:oltre	;c8G
w:om	8RCY
w:ombudsman	JHJa
w:on	G6WX
w:once	AO@a
w:one	aF@N
w:only	D?aK
w:ons	^,PK
w:onze	;BS[
w:ook	B:4n
w:op	NDbC
w:open	CD<j
w:opgezegd	:F;k
w:opnieuw	DB3o
w:opzegg	fK<D
w:opzeggen	gD>?
w:opzegtermijn	J2Ba
w:or	d@JD
w:otherwise	aLI@
w:otro	]4RG
w:ou	Hh.F
w:oud	LJ8e
w:our	9NN[
w:out	X7IR
w:ouvrabl	E=Ch
w:ouvré	L08n
w:over	ON=a
w:overeenkomst	HFe?
w:overmaken	MaN?
w:owner	TV[?
w:p	<KQ[
w:paga	_.>W
w:pagamento	<a<K
w:pagar	Jg<;
w:pagare	JaBC
w:pago	>P;[
w:paid	?X7R
w:paiement	>N=Y
w:par	gJX9
w:para	Ua8L
w:park	@@Cl
w:part	Y<IO
w:parte	a:YD
w:parti	VA;U
w:partir	6PBa
w:partire	JBFa
w:parviendra	F@Ig
w:pas	M-?d
w:pasado	B>SY
w:pass	K>Fh
w:passé	Gd;K
w:payable	HwD(
w:payment	EV9S
w:pec	Z@DQ
w:pendant	?5Ej
w:per	a/IW
w:periode	_G?K
w:periodo	a?VC
w:permanencia	5@hH
w:pero	@;La
w:person	ALFc
w:petit	KG7d
w:peut	8.7~
w:piano	@@8m
w:plan	RD@[
w:plazo	>Ko9
w:please	CjCD
w:plus	M@2g
w:podrá	N7?b
w:poli	P?ZN
w:por	cAV@
w:porque	]aV7
w:possible	=GAi
w:possono	ACFe
w:posto	S]6I
w:potenza	L@Hf
w:pratica	KCIa
w:preaviso	h>5?
w:preavviso	a@DG
w:premium	?COa
w:première	G@Ge
w:prend	ICGc
w:presentar	H<Al
w:presente	6s49
w:previo	f;@A
w:prezzo	<DL_
w:price	>IMa
w:prima	a:BQ
w:primero	C>;n
w:primo	Y9;a
w:prior	aG<N
w:prorogato	QH8]
w:prorrogado	WJ^@
w:prossima	aEAC
w:préavi	m2,B
w:présent	G@Oa
w:prévenir	4EAn
w:próximo	Td]6
w:ps	DDj8
w:pued	;BAi
w:puede	@K8d
w:pueden	BKFb
w:put	G?=l
w:può	51={
w:période	<A[Z
w:qr	LfJ6
w:qualsiasi	>IHb
w:quando	;a9U
w:que	N=NX
w:queda	K/YP
w:qui	eaO5
w:quindi	>V7W
w:quota	YZ?G
w:rappel	>T?U
w:rata	@CFb
w:rate	O7WO
w:reach	OS=U
w:read	GEEh
w:recedere	6DCo
w:recepción	IfD?
w:rechnung	>iD=
w:rechnungsdatum	NaM@
w:rechtzeitig	;GEg
w:recibo	=e7G
w:reclami	L@Ed
w:recommandé	iQC9
w:recommandée	hHT5
w:reconduction	M=SQ
w:reconduite	^Ga7
w:record	RJ=^
w:recour	K?Hb
w:reken	TbW:
w:rekenen	@YLK
w:remboursement	K<Gh
w:remplacé	KD9k
w:rendez	A?Hf
w:rendu	E9Fl
w:renew	aMFG
w:renewal	:N;i
w:renouvelle	]L^8
w:renouvelé	RJ9Z
w:renovación	@ECf
w:rent	EO;]
w:rental	P@@[
w:renueva	fGT9
w:repart	cHOB
w:report	B:Gi
w:reposición	P5F^
w:rest	=DXO
w:resta	>A8q
w:reste	E=Ci
w:return	M2@h
w:richiesta	?:Fm
w:ricorso	K9Bl
w:rien	=7Am
w:rinnovo	W>[D
w:rinuncia	hJE9
w:rispondiamo	LBGe
w:ritardo	K>Cg
w:ritiro	H9Df
w:runs	_EY=
w:règlement	[ZV:
w:réception	RV:R
w:réclamation	J;Di
w:régler	GaG@
w:réponse	KDDb
w:résiliation	hCC?
w:s	]6ZC
w:sa	RO@S
w:sagt	fLJ;
w:saisir	LD@e
w:salvo	dSAA
w:same	^F2S
w:sans	4HHf
w:sauf	c;JD
w:scade	TEf8
w:scadenza	]4PJ
w:schade	I<Eg
w:schreiben	KiC9
w:schriftelijk	q4?:
w:schriftlich	i?S9
w:scritta	OaT@
w:se	X@UL
w:seguro	?JXP
w:sein	_C;Q
w:seit	D>?i
w:send	HU?T
w:senza	/UUU
w:sera	PI)g
w:service	M@>_
w:servicio	NR9V
w:shall	KF?]
w:si	aGBN
w:sich	T5ST
w:sie	WL8T
w:siempre	>8Cn
w:siguient	:[=N
w:siguiente	VG@R
w:since	H>;m
w:sind	7JTZ
w:six	XL]?
w:so	S<KX
w:socio	aHV<
w:soin	L9Ii
w:soit	^UT<
w:solito	I<;k
w:solo	d7PB
w:somme	D_X?
w:son	]3=Z
w:sono	8QaD
w:sonst	WW<H
w:sont	>Y9U
w:sous	QM9Y
w:souscrit	KMb?
w:später	@ICg
w:staat	X>:e
w:stand	G=?f
w:standard	aGJA
w:statt	G7VS
w:stesse	aLDF
w:still	GF;j
w:stillschweigend	XL@P
w:stoppen	b?X=
w:stuurt	a<DG
w:su	K?XQ
w:sua	YCa@
w:subject	E=3m
w:sul	eB2K
w:suo	XC8c
w:superada	HG:g
w:sur	FK9e
w:sus	HD?_
w:suspenso	CAGg
w:tag	BLEf
w:take	C,Mr
w:tard	LU1Y
w:tardar	JC<e
w:tarif	BE<l
w:tarjeta	KHaA
w:tauschen	IFJa
w:tegen	c>3M
w:telken	a?JK
w:tell	O8Ad
w:tempo	6VL^
w:ten	GL;a
w:tenemo	@GEg
w:tenzij	a>;M
w:term	DGm:
w:terme	S?]F
w:termijn	d@NF
w:termina	@;SU
w:terug	EBAd
w:tevoren	a93O
w:textform	aB9S
w:than	G=7k
w:thank	MKAc
w:the	L?P[
w:there	VZ:K
w:there's	ELEd
w:they	O=9a
w:ti	>E<h
w:tien	C>aJ
w:tiene	:2Qb
w:time	K[2R
w:toch	R=Ac
w:tomador	MK?Y
w:ton	UDa9
w:took	IHaC
w:tous	L@Db
w:tout	>2=t
w:toute	X:XL
w:transcurrido	H[:Q
w:tras	[=CP
w:trascorsi	F4@l
w:tribunal	IQ>[
w:tu	P9[I
w:tutto	T7OV
w:término	aB]9
w:uit	?=Na
w:uiterlijk	VJ;T
w:un	aV?C
w:una	L;NX
w:und	WCd=
w:under	?EXR
w:unles	nME7
w:unpaid	J]<J
w:uns	e/HI
w:unter	g=E@
w:us	U4:b
w:use	FIHc
w:uso	MEc?
w:uw	P.O]
w:va	a9AW
w:vanaf	=W3Y
w:vanno	S>>^
w:vanzelf	@?i;
w:vast	D?_J
w:vence	[D_;
w:vencimiento	af)=
w:verhuurder	8HBk
w:verlängerung	DE:e
w:versement	BaAD
w:verser	KpI0
w:versé	E9Ei
w:vertragsende	OB@a
w:verzekerd	@BK[
w:verzet	FKCa
w:vi	WV^:
w:via	_3X@
w:viene	[;9Z
w:vigencia	P@h8
w:vigente	<DZP
w:visit	<ECi
w:vol	]>TG
w:voldoen	OeN;
w:volta	AF8o
w:vom	J,Nf
w:von	EQ>[
w:voor	K/]L
w:vooraf	KU9Y
w:voortgezet	UI2a
w:vorher	T2DU
w:vos	P.@c
w:votre	T#hD
w:vraagt	A7Gq
w:vóór	RJ9a
w:wait	YG9T
w:warranty	LFAc
w:was	>6P[
w:we	Q>7c
w:we'll	5U]H
w:weer	Q:BZ
w:weg	@K@e
w:wegen	TB@Y
w:weiter	L>F]
w:weitere	GHAd
w:wel	gJB=
w:wenn	ZP9N
w:wer	S<9X
w:weten	Q69Y
w:where	OI>a
w:which	J>Pa
w:who	dZ:@
w:wie	[M/W
w:wij	6HLc
w:wil	aSM?
w:winter	[Ie6
w:wir	@]<X
w:within	=V<Z
w:without	CW;X
w:worden	T-3j
w:writ	a;KF
w:written	eC;D
w:wurde	O@_D
w:während	KAFe
w:x	A@0p
w:y	K@^L
w:ya	R4NW
w:year	nBN4
w:you	E:W[
w:your	EAaN
w:zeggen	WX5K
w:zeit	G[@N
w:zelf	O=GZ
w:zich	J<=g
w:zij	NJ9a
w:zijn	Wa4D
w:zit	VBa?
w:zonder	ND9e
w:zu	0a4V
w:zugang	D^?F
w:zum	sM;5
w:zur	:I=d
w:{x}	W6iA
w:¤	0VOW
w:à	R]>L
w:ça	RX=X
w:è	R4H[
w:été	52aU
w:être	J-Au
w:überweisen	?gI=`,
};
