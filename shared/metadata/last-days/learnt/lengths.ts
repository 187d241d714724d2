// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.05008,
  lines: `a:!	J(3t
a:#	-BSb
a:%	?0:x
a:.	L>Kd
a::	-M"~
a:?	,aOL
a:aan	1QUX
a:ab	aaE:
a:ablauf	o<??
a:abzug	MgG9
a:after	3G6t
a:agreement	TH@X
a:ahead	b=;G
a:almeno	9MIe
a:als	;5Ni
a:am	EMj?
a:an	>MI_
a:anche	aL@E
a:ander	NB=Z
a:année	FLa@
a:ante	d)&L
a:antelación	SE>T
a:anticipación	WA@N
a:anticipo	KH@Z
a:aprè	'a'^
a:are	JC;f
a:arrive	DLj6
a:art	<PVS
a:as	CI?i
a:assureur	KLCa
a:at	3YUN
a:au	PZY@
a:auf	e_<:
a:auparavant	aMED
a:avant	a4/P
a:avec	S>HW
a:avis	=<Dk
a:aviso	;?Am
a:año	>?^J
a:back	FICb
a:bank	IEMa
a:be	_Pa<
a:before	V@.V
a:begleichen	LhK7
a:bezorgd	MbN>
a:bij	MJ=]
a:bill	K=Kc
a:binnen	R2>e
a:bis	4Wj8
a:brief	fa<5
a:but	FC=k
a:calendario	faA4
a:cancel	WK<S
a:carta	^J>C
a:caso	O>BY
a:ce	Cr94
a:cette	aMHB
a:charge	FEHf
a:chi	3KTY
a:ci	Wa6H
a:cirugía	HD9h
a:cliente	8IIg
a:como	V@?[
a:compter	<NNY
a:con	9H9p
a:condition	FL@c
a:condizioni	?J;f
a:contract	WCa>
a:contrario	8a=V
a:contrato	<CY[
a:così	IK?a
a:cover	BJDe
a:cumple	ILo2
a:curso	cIK@
a:d'avance	_CW?
a:da	1dVO
a:daarna	?Vi9
a:dag	TV^>
a:dal	<PLX
a:dalla	*X7^
a:dan	65[_
a:danach	YY[7
a:das	ba94
a:dat	I:RW
a:data	U^S;
a:de	Na9S
a:del	Ma;J
a:della	af59
a:delle	8HCk
a:demeure	B;Lj
a:den	gPE=
a:der	ZY3E
a:desde	7c@J
a:despué	J<TU
a:deze	AzE'
a:di	a=BO
a:die	W"Ap
a:dies	@gG?
a:disdetta	6H]R
a:do	cF9B
a:don't	IEDe
a:donc	Q::f
a:door	LDe@
a:dopo	W>>W
a:droit	C<Ra
a:due	G66m
a:durch	GHFa
a:dénonciation	9JOa
a:día	?Z@M
a:each	?RPV
a:een	B1^S
a:ein	D87j
a:einddatum	PGbA
a:einde	WD@O
a:eine	>BBj
a:einer	>GFg
a:el	F^_;
a:end	F?UW
a:ende	aHPB
a:ending	CIf;
a:entro	;A1q
a:er	SJb>
a:erbij	6DZO
a:erhalt	LlM4
a:es	C4Lc
a:est	ZRT?
a:está	;GZR
a:euro	5ag8
a:expir	YKX?
a:fall	<FVV
a:fattura	GaAC
a:fecha	Y5AV
a:fee	EHKc
a:fin	k>F;
a:fine	dLK=
a:for	;GZT
a:frist	X<FP
a:from	JG<b
a:fällig	AbDC
a:für	[=RK
a:garantie	CA7l
a:geen	D<?h
a:gekündigt	gI:F
a:geschlossen	BIl4
a:go	@KMd
a:grati	BB:i
a:has	G?QY
a:hasta	35]S
a:have	G=Ah
a:heeft	FBId
a:hábil	-Y6Y
a:i	QaP>
a:if	G6Ib
a:ihnen	CCDf
a:ik	6HVX
a:il	=UWL
a:im	W/4Z
a:in	a/FU
a:intende	ZMV?
a:issue	Kad4
a:it	Y9DP
a:it's	ZG]?
a:its	J?Ha
a:je	LH/^
a:jour	<]?P
a:kann	<^CK
a:km	GDCe
a:l'avance	a=AF
a:l'envoi	=a?F
a:l'échéance	cV=>
a:la	LU,Z
a:lang	H.SR
a:las	8C8p
a:last	SI@X
a:late	IGIb
a:later	6BBp
a:laufzeit	cMI?
a:lavorativi	I1Bo
a:le	DGdJ
a:lease	ZL]<
a:least	ANBd
a:les	_[@A
a:lettre	aJQ?
a:ley	EDId
a:lo	RP+^
a:loi	A4Dn
a:los	A34x
a:mail	__P9
a:may	GCAj
a:me	N<2^
a:melden	C1Kq
a:mes	6IHl
a:met	T;aH
a:mit	C8[_
a:mogen	DDEg
a:moin	VJ8[
a:mois	>AdF
a:moment	AH5n
a:month	CGFe
a:move	IDJc
a:más	5Y.a
a:même	>GSZ
a:na	7S2^
a:naar	T=0Z
a:nach	8Z9R
a:nadat	GaIC
a:natural	Qe2B
a:ne	QB4b
a:netto	B[=I
a:new	CKDe
a:niet	=4Sa
a:nieuwe	TJ=V
a:no	J.;f
a:nos	<[@T
a:notice	GL,g
a:notification	L;Je
a:nous	KM(c
a:o	TW*Z
a:oder	X2Kh
a:of	XN=S
a:off	IFAd
a:ohne	Bb]7
a:ombudsman	HHJa
a:on	L2M[
a:ons	Q77f
a:onze	[Q;J
a:op	^=j2
a:open	DG>g
a:opzegtermijn	FA=a
a:or	iC@@
a:other	?HGg
a:otro	W@c<
a:ou	Da>J
a:oud	JJ7k
a:our	<EO[
a:out	U>UM
a:ouvrabl	F=Hc
a:ouvré	76:u
a:over	^UU>
a:para	4e5T
a:parti	?MN[
a:partir	@IMY
a:pas	L<5e
a:payment	DW@T
a:pec	CJ9h
a:per	O*L^
a:period	aLZ8
a:periodo	WMY@
a:período	aM_6
a:peut	K<Bk
a:plus	.ACp
a:por	n)Z2
a:preaviso	]G=J
a:preavviso	kF88
a:première	GDIa
a:presente	ExC&
a:price	GMAc
a:prima	_<*R
a:prior	hJK9
a:prix	JI?c
a:préavi	J@<a
a:présent	FB@f
a:puis	C?UY
a:può	;@=i
a:que	=QG_
a:qui	XaA?
a:rate	>Ed@
a:recepción	HfD=
a:rechnungsdatum	OaN>
a:recibo	IdC@
a:reconduction	<I[P
a:rekenen	?YLM
a:renew	_R^4
a:renewal	IGAa
a:rental	AKGd
a:rinnovato	ZMV?
a:réception	E[=P
a:s	b?6M
a:salvo	1IGn
a:same	9I6t
a:sauf	5HVX
a:scadenza	i8NA
a:schreiben	EhJ:
a:schriftlich	jCU5
a:se	FSo9
a:sein	iIE;
a:senza	L^[<
a:sera	VI:_
a:service	DJGc
a:shown	BGGe
a:si	P0VQ
a:sich	[:f8
a:sie	G7Pa
a:siempre	<@El
a:siguient	@W@Q
a:siguiente	YH>T
a:sin	aaN;
a:since	C?:l
a:sofern	9JXQ
a:son	V@?_
a:spätesten	?aAF
a:stilzwijgend	UMf6
a:sul	hHB>
a:superada	JG;e
a:sur	G@8m
a:tard	;M:g
a:tegen	TL7Y
a:tenzij	5KCk
a:term	X?_<
a:termina	=BZK
a:termine	JDe>
a:terug	H3Fn
a:tevoren	Y<8P
a:than	9LIh
a:that	b4;N
a:then	HEaF
a:they	]B:H
a:this	4bRF
a:tien	FE>f
a:time	EF>k
a:to	R:TQ
a:tot	FHaB
a:tout	JJBa
a:u	+EBl
a:um	[Ba8
a:un	bWC>
a:una	->7|
a:und	MDx)
a:unles	*GNk
a:uns	N@UQ
a:us	?15u
a:usted	?9=t
a:uw	b:QI
a:va	Y=WI
a:vanaf	DZ=O
a:vencimiento	d]79
a:verlängert	FEbB
a:verlängerung	QK=S
a:via	e>@B
a:von	91Sa
a:voor	R2aF
a:vooraf	H>8b
a:voorhand	f@;B
a:vorher	Q49Y
a:votre	X7NR
a:vous	BN1e
a:want	iIA8
a:we'll	K>Ih
a:wenn	;L@k
a:werden	=[DQ
a:weten	L<;[
a:wieder	X[P?
a:wij	::Cq
a:wir	YS?J
a:wird	T4H^
a:with	PT;U
a:without	KI?f
a:worden	W1@a
a:would	BMMa
a:writ	PD9Y
a:written	NE=a
a:x	H74n
a:y	9;cU
a:ya	A8Kb
a:year	fKE;
a:you	L2Jb
a:your	NQ%a
a:zijn	RU=N
a:zu	5h@D
a:zum	kQB<
a:{x}	D-~:
a:¤	%ELf
a:ça	FF7j
a:è	M/Ja
a:être	J;Hh
aa:# #	KO6[
aa:# %	C%<}
aa:# euro	7Ri?
aa:# km	KHDa
aa:# {x}	KC6k
aa:# ¤	2=aY
aa:. #	M/aP
aa:; in	@IXU
aa:a #	A?=n
aa:a la	fTC?
aa:a partir	F>VT
aa:aan vast	BJDg
aa:ahead .	T?AT
aa:al {x}	FEaC
aa:am {x}	AIl6
aa:an .	4D@n
aa:ante .	W<:P
aa:ante de	K@H[
aa:anticipación a	lMK3
aa:aprè la	AZ=O
aa:aprè mise	C=Lh
aa:art .	?<ZY
aa:at the	Ba8N
aa:au moin	dLAE
aa:au plus	>Q<b
aa:avant .	:<@k
aa:avant l'échéance	eJD>
aa:avant la	Q?@W
aa:avant le	?IDg
aa:avant son	eOF@
aa:before the	ZH@K
aa:before {x}	bNH=
aa:begleichen .	LgL8
aa:bij u	LaY>
aa:bis {x}	@Dh=
aa:dagteken .	N>Mb
aa:date .	fGCR
aa:date of	DlG5
aa:de #	Fbc3
aa:de antelación	UE@Q
aa:de anticipación	W@AN
aa:de dagteken	N<Ne
aa:de garantía	HDFe
aa:de la	>L<_
aa:de las	=JCf
aa:de preaviso	_H?G
aa:del {x}	Q8QZ
aa:della presente	ImF1
aa:della scadenza	gKK8
aa:der laufzeit	cMI?
aa:desde el	>gQ7
aa:deze brief	IjK6
aa:di preavviso	lF98
aa:dies schreiben	EhJ:
aa:du {x}	J9@i
aa:e così	JL@_
aa:e si	ELk5
aa:einer frist	FM;e
aa:el {x}	,0q<
aa:en demeure	B;Lj
aa:en el	S8>Z
aa:ende der	hJG9
aa:er nicht	:L@l
aa:es nicht	FM<e
aa:fecha de	Z6J[
aa:fin de	bIFC
aa:garantie .	KKFa
aa:gekündigt werden	@LMa
aa:gekündigt wird	iMK8
aa:hasta el	9?XS
aa:het einde	WD@O
aa:hábil .	A6Dp
aa:hábil siguient	M4Ll
aa:il {x}	1Oi<
aa:in textform	eFK@
aa:in writ	UD?Q
aa:invoice .	McL>
aa:jusqu'au {x}	IKb?
aa:l'échéance .	U?AV
aa:la date	6VE[
aa:la fecha	Z6J[
aa:la fin	a?BF
aa:la ley	FEJc
aa:la notification	L;Je
aa:la recepción	JdL=
aa:la réception	IX=Q
aa:las part	@MEc
aa:lavorativi .	EBEe
aa:le {x}	?Lr1
aa:mail .	daH6
aa:met {x}	?KaC
aa:mise en	B;Lj
aa:mit einer	CM:g
aa:moin avant	hMJ8
aa:más .	=GFi
aa:na de	CX?O
aa:na het	I;Hi
aa:nach der	;PGX
aa:nach rechnungsdatum	OaN>
aa:nach zugang	HbE@
aa:nadat deze	LeM;
aa:netto .	JqK-
aa:nicht mit	GN<d
aa:nicht spätesten	FNGa
aa:nicht {x}	@N@g
aa:notice .	)WBn
aa:notice before	CHGa
aa:notice in	DGIa
aa:notifica .	G:Ih
aa:of this	>cHB
aa:of {x}	:TVX
aa:ohne abzug	MgG9
aa:on the	;J;o
aa:on {x}	A8XX
aa:op voorhand	f@;B
aa:op {x}	<Am6
aa:opzegtermijn .	ND@Y
aa:out .	bAZ>
aa:ouvré .	ACAk
aa:para cirugía	HD9h
aa:partir de	I:Fg
aa:plus .	;FJi
aa:plus tard	<O=c
aa:preavviso .	nJ<3
aa:presente .	IkF5
aa:prima della	hG?@
aa:prior to	gLL8
aa:que se	SHd:
aa:que vous	7C<p
aa:ricevimento della	LiH6
aa:rinnovato per	[MT?
aa:s notice	bIBA
aa:salvo disdetta	>MCe
aa:salvo que	ALHa
aa:sauf dénonciation	>MBc
aa:scadenza .	gD>>
aa:schriftlich gekündigt	bMED
aa:se termine	UKa9
aa:sein .	bMJ?
aa:si intende	ZMV?
aa:son terme	bOPB
aa:suivant la	@GMb
aa:termine le	UKa9
aa:terug .	K9Mh
aa:textform gekündigt	aOO@
aa:the date	CuC+
aa:the end	HH=a
aa:the same	>J9o
aa:this letter	B<Jk
aa:to the	[E<R
aa:to {x}	BMe=
aa:unles you	>NDj
aa:van de	]W9I
aa:van tevoren	X=9P
aa:vast .	>JEj
aa:vencimiento .	a;AI
aa:verlengd .	HJ5k
aa:voor de	cFEB
aa:vor ablauf	jL@:
aa:vor ende	bNK?
aa:votre assureur	KLCa
aa:wenn er	>MCg
aa:werden .	9JJj
aa:wird .	c9HN
aa:written notice	RF?X
aa:y se	>Jl=
aa:you cancel	FNGb
aa:zu begleichen	LhK7
aa:zum {x}	bK[;
aa:{x} .	G5|+
aa:{x} ;	BIi;
aa:{x} and	BJe<
aa:{x} e	NJb=
aa:{x} notice	=L:o
aa:{x} prima	>L<g
aa:{x} vor	BNBd
aa:¤ #	4GLa
aa:à l'avance	a=AF
aa:à partir	HP<W
b0:#	I17p
b0::	kaG4
b0:a	(^8[
b0:about	?B@l
b0:after	?Q5[
b0:al	HECd
b0:alle	9>5s
b0:almeno	]?;L
b0:als	*8<y
b0:altri	1U+g
b0:and	>ECj
b0:another	AJ2r
b0:aprè	A<>k
b0:auf	DHk5
b0:avez	BL7^
b0:binnen	0e/P
b0:bis	@HLd
b0:bitte	@ZKS
b0:by	=I@i
b0:cada	;>.x
b0:con	^1%S
b0:conservé	EEEf
b0:d	IP6^
b0:da	9X5^
b0:dan	DV4W
b0:das	aMMA
b0:depui	B=4p
b0:di	3HfL
b0:dopo	A7?t
b0:dura	=@h=
b0:durante	>?9q
b0:durata	@DWL
b0:durée	>=p.
b0:duurt	BDe>
b0:en	1".~
b0:entro	3Z/Z
b0:every	BG:m
b0:for	<;[U
b0:further	8c8O
b0:für	,9aQ
b0:garantie	LK?a
b0:have	>DAl
b0:höchsten	?ECi
b0:in	1N*p
b0:innert	De@@
b0:is	<1R[
b0:jeweil	.GOc
b0:jusqu'à	>GLd
b0:kündigungsfrist	jD75
b0:last	=B4r
b0:laufzeit	7<YK
b0:least	_?@L
b0:les	9[;R
b0:los	9R2]
b0:me	pKJ.
b0:met	@>Cf
b0:mindesten	GADd
b0:minsten	U>9W
b0:mit	X=/T
b0:muss	aKLB
b0:na	E;VV
b0:nach	H;Gg
b0:net	Bj2;
b0:nicht	kMJ6
b0:noch	C>8i
b0:nog	1d.N
b0:of	3McE
b0:ogni	<E1t
b0:on	9GGk
b0:ons	bKb0
b0:opzegtermijn	R;>T
b0:otro	2C9w
b0:over	HH:g
b0:pendant	=9Ej
b0:per	"+W_
b0:por	&:V_
b0:pour	":^[
b0:primero	GBAf
b0:sous	=R=Y
b0:term	>8v*
b0:than	G@=d
b0:tiene	DBCg
b0:to	E=@g
b0:tot	L9>f
b0:trascorsi	G:Bl
b0:u	[46W
b0:uiterlijk	^D?H
b0:um	.DCo
b0:vale	==bC
b0:van	R6ZM
b0:voor	/>XR
b0:weer	>D8n
b0:weitere	?HDe
b0:wij	@KIc
b0:wir	,:0~
b0:with	EKJa
b0:within	;W<Y
b0:you	P9aE
b0:{x}	L9_F
b0:à	0l1<
b1:#	W3:b
b1:%	J@2l
b1::	/=Gn
b1:aan	Z4>c
b1:abonnement	FJh6
b1:account	UF;Z
b1:agreement	EIj8
b1:al	aE=Q
b1:and	?IKd
b1:at	]<3W
b1:bedrag	LdK:
b1:conclu	DKf:
b1:contrario	eML;
b1:dan	CG;j
b1:dans	;Z?Q
b1:den	BDGe
b1:despué	HCDe
b1:di	aB>F
b1:duración	CHk5
b1:durata	<@|%
b1:durée	?K;i
b1:délai	C]=J
b1:en	LW>P
b1:es	:Ch?
b1:est	dB7B
b1:extend	<JAi
b1:for	2D.~
b1:frist	ZL2N
b1:für	<BP_
b1:garantía	JLDa
b1:give	P;@Z
b1:heeft	AU;Y
b1:in	H13f
b1:innerhalb	8P=Y
b1:is	KAaD
b1:ist	?VIQ
b1:it	=WDW
b1:je	=B[S
b1:jeweil	8HSZ
b1:la	?9YT
b1:le	bZR4
b1:les	:OIb
b1:less	gLL:
b1:lo	gGJ;
b1:los	@f9B
b1:länger	:DGh
b1:moin	4>8r
b1:momento	>KJc
b1:more	FHFb
b1:más	=?:q
b1:of	@K>e
b1:om	BW:]
b1:op	SJg7
b1:opzeggen	aC?H
b1:party	aMMA
b1:payable	JnG2
b1:per	H8:j
b1:più	A95r
b1:plazo	2Gh=
b1:plus	L57g
b1:por	=IYQ
b1:preaviso	fDF;
b1:preavviso	WD:Q
b1:préavi	Y>7Q
b1:périod	=JOa
b1:que	X<7W
b1:reconduit	FMAe
b1:renew	8J9v
b1:repart	CK9i
b1:report	C@Ld
b1:rinnova	BM@d
b1:se	D4;i
b1:sich	5I;r
b1:sie	a8CG
b1:sont	C?Bi
b1:telken	CK>e
b1:ten	U?FT
b1:term	=ga0
b1:termijn	a>UD
b1:termine	6N;_
b1:the	K=0g
b1:u	Hf0H
b1:um	8J=l
b1:up	B9Ra
b1:vale	@DMW
b1:verlengd	9L^J
b1:wieder	<FDj
b1:wij	CDJa
b1:wir	W78V
b1:wird	L7[[
b1:writ	I@Md
b1:ya	=HAf
b1:you	K9M[
b1:{x}	R9k6
b1:¤	GN3a
b1:à	YB=S
b2:#	6_"b
b2:%	G^a:
b2::	@"Ph
b2:;	1CWf
b2:and	6RRY
b2:are	HU9Z
b2:au	PW;O
b2:be	<PBa
b2:cliente	JKFa
b2:da	B>Ak
b2:dat	H?Ce
b2:del	[?Z@
b2:di	[J4P
b2:die	B2Oa
b2:dit	AaLO
b2:door	=L?h
b2:du	=<Al
b2:e	Aa8H
b2:een	^3IQ
b2:eine	RVa>
b2:either	aMMA
b2:el	NAEa
b2:en	<d/R
b2:er	A>XU
b2:es	IGEa
b2:est	63fM
b2:for	7=/}
b2:in	735~
b2:is	9PHZ
b2:ist	Le[6
b2:it	JD9f
b2:je	Rc8C
b2:krijgt	==Gj
b2:kunt	HELa
b2:le	*LY_
b2:more	JDIa
b2:no	BE;g
b2:non	HU6Y
b2:notice	kJ>7
b2:of	^9PP
b2:on	?F;l
b2:op	:H3q
b2:per	cDW;
b2:period	CM@d
b2:please	WcJ6
b2:por	O>,b
b2:que	c>;D
b2:renew	?MHb
b2:se	/RUU
b2:sera	@CAh
b2:si	.8T^
b2:sich	8L?n
b2:sie	JF:a
b2:te	LS>T
b2:term	A9Qd
b2:the	eAR?
b2:to	3T7a
b2:u	OJaD
b2:una	Y3[G
b2:unles	fLM:
b2:uns	hAH>
b2:va	LK7^
b2:vanno	H@If
b2:vengono	HBBf
b2:verlängert	=LBi
b2:von	E?Jh
b2:vous	9c/K
b2:wij	@@Ie
b2:wir	>B]R
b2:wordt	JKj6
b2:y	>Z9R
b2:you	N/[Z
b2:your	_0>S
b2:{x}	MM/e
b2:¤	CX6a
b2:à	=-P]
b2:è	0:Bp
b:#	7UaI
b:%	9RMQ
b::	B@aS
b:;	?PFa
b:a	RaLA
b:aan	RQ:a
b:aangegaan	HLj6
b:ab	3Z;Z
b:ablauf	<JJg
b:abo	Z@VE
b:about	L69l
b:account	VU8O
b:afbetalingsplan	CHDg
b:after	5R?]
b:again	J:Bl
b:agreement	CCl;
b:al	;=)w
b:algemene	G>aP
b:alla	697{
b:alle	O<.i
b:almeno	Y?;Q
b:alor	>5cD
b:als	V05]
b:altri	?U+b
b:am	>EUS
b:ander	VF@R
b:annuo	II6h
b:another	>I2r
b:ante	/48~
b:antelación	eA3A
b:any	SG@T
b:apply	7JIj
b:aprè	9H6j
b:are	.O-o
b:arrendamiento	FKaB
b:as	aHBE
b:ascensor	JE>f
b:así	5G<q
b:at	c00Q
b:au	VJ;T
b:auch	NhW5
b:auf	)MaO
b:aus	>YWI
b:automatico	[G>O
b:automatisch	NL:b
b:automáticamente	OJ7b
b:aux	ID6l
b:avant	1B:t
b:avanti	aG>P
b:avec	YYS>
b:avez	9GYN
b:avis	i4;=
b:avisa	>MMb
b:aviso	a<@H
b:avviene	>X>U
b:avviso	8IEj
b:back	5>@t
b:bailleur	?JDf
b:baja	V;5Q
b:bank	FGCe
b:be	6HNb
b:been	>D-u
b:before	>MJe
b:bei	Q14d
b:betaal	NfN:
b:betal	LcM>
b:betrag	EiJ:
b:beträgt	AEdC
b:bewaar	AE9l
b:bezwaar	L:Mg
b:bill	>^FJ
b:binnen	0a/U
b:bis	B>=n
b:bitte	LU;S
b:bleibt	=F<l
b:blijft	;>5u
b:blijven	B?<m
b:bond	G?Ga
b:brauchen	eB?>
b:brief	hAB?
b:c	?JFf
b:cada	<>Ej
b:can	;?TY
b:carencia	ED5k
b:carri	EMEc
b:carry	@MKb
b:carta	cIDA
b:carte	>4Ar
b:cas	=9Eo
b:caso	a69W
b:ce	UC:Y
b:certificat	GI?e
b:change	?JId
b:chaque	YU4S
b:charg	E9Ck
b:chi	fS-A
b:ci	T],I
b:claim	HFIb
b:client	XR9T
b:cliente	A@4j
b:cobertura	A>9o
b:come	7>Wa
b:como	8<ZX
b:complaint	JBJa
b:compte	S?CX
b:comptez	F@@i
b:comunica	jI?8
b:con	i?J@
b:conclu	CJj7
b:condition	YXP@
b:condizioni	TTa>
b:congé	bC9D
b:conservé	EDBi
b:continu	^K=I
b:contrario	kJK6
b:contrat	A>_K
b:contrato	2;XZ
b:contratto	4@aS
b:cuando	?IHd
b:cuenta	>=@m
b:d	FL6c
b:da	SK0_
b:daarna	CT,a
b:dal	8=Wa
b:dan	LH8_
b:danach	29Pa
b:dann	FY4T
b:dans	DV5V
b:dass	@AVV
b:dat	aU*F
b:daten	E?Hc
b:de	9SSX
b:debe	gYA8
b:del	R0VZ
b:della	C??j
b:delle	cCU;
b:dem	[8YJ
b:demande	UE;Q
b:demeure	DbGB
b:dentro	5T3Z
b:denuncia	F2?s
b:deposit	H?Ih
b:deposito	HH@e
b:depui	K:3n
b:der	4>Nh
b:derzeit	BFAf
b:des	84=s
b:descuento	Dc9H
b:desistir	GKDa
b:despué	7?<p
b:deuda	L@Ai
b:deux	Q78f
b:deve	]6HS
b:deze	D?UY
b:dice	^G9P
b:die	A?R[
b:disdetta	h7G>
b:dispone	Em>4
b:dit	@J?a
b:doce	OHa>
b:doen	DF<h
b:doet	jDB8
b:doit	]2Ea
b:donné	f@=D
b:door	7C6u
b:dopo	0-Ua
b:dos	J>@g
b:droit	=@bI
b:dura	9:cE
b:duración	<Aq1
b:durante	<?4u
b:durata	-9r5
b:durch	<;Im
b:durée	28p7
b:duurt	;Bi:
b:défaut	SbH<
b:déjà	DDGc
b:délai	[U*O
b:día	8CFn
b:een	]@>T
b:eerste	K?YK
b:ein	3]8U
b:eine	KfU:
b:einer	Z?BN
b:einhaltung	gGK9
b:elke	@?:r
b:elle	a<HI
b:en	EV3]
b:end	DJ?e
b:ends	NJ>Z
b:ensuite	TA/a
b:entenderá	@MDe
b:entro	3a/T
b:equipo	E9Ta
b:er	R:Ha
b:es	W=aA
b:escrito	aH?C
b:ese	@H?j
b:essere	<@Ho
b:est	J2WX
b:esta	G2Tc
b:et	PN<V
b:etwa	>HEc
b:euro	8RLR
b:every	?E9p
b:extend	QG>Y
b:factura	9WIP
b:fall	p696
b:fare	?SEX
b:faut	dD<?
b:fermo	FI>i
b:fin	^I@H
b:fino	5>:s
b:for	D;R_
b:frai	>aIQ
b:free	8HDk
b:frist	ZL1N
b:from	^C<I
b:further	Ja3O
b:garanti	J>Ai
b:garantie	GB9l
b:garantía	GC<i
b:geef	=AIh
b:gegen	F:Ih
b:geht	fG?C
b:get	=EFg
b:gilt	O8[I
b:give	Z7=P
b:giving	>KLa
b:go	MKCa
b:graag	Q==Y
b:grati	JJHa
b:ha	<>]T
b:haben	;6Jh
b:hace	7/;|
b:had	]9>M
b:has	];AT
b:hasta	5C@o
b:hat	T?_B
b:have	Z74a
b:hebben	7A^M
b:heeft	A_W@
b:hiermit	BgZ4
b:hire	<IcE
b:huur	7LM]
b:huurder	L>Ab
b:höchsten	>EBj
b:i	FGCb
b:ihnen	-Z8Z
b:ihr	]<^=
b:ihre	<G8m
b:ik	]@WD
b:im	=_>J
b:impayé	?[IL
b:inachtnem	cJ<B
b:initial	DHe@
b:innerhalb	6Z<N
b:innert	De@@
b:internet	DaZ;
b:into	Y>GS
b:invitiamo	MfK6
b:is	5OPY
b:isn't	RbH>
b:ist	0a]I
b:it	OUa@
b:it's	a>5M
b:jederzeit	6GAm
b:jusqu'au	OA5_
b:jusqu'à	>GLd
b:kan	M>9^
b:kann	V?FR
b:keep	XE_=
b:klachten	J0Er
b:kommen	a_K:
b:komt	BE=k
b:krijgt	/b7W
b:kunnen	DJGa
b:kunt	>>Eo
b:kwijtscheld	M=Jf
b:können	M2@d
b:kündigung	GF7b
b:kündigungsfrist	a?5H
b:l'abbonamento	>CaM
b:laat	X:?R
b:las	IK'g
b:last	8<^O
b:laufzeit	I6e@
b:law	?@[Q
b:le	PM?W
b:least	a==I
b:leest	7Ho2
b:lei	8A6u
b:les	.S3e
b:less	jAJ>
b:lettre	[H>K
b:livraison	I4Ll
b:lo	U?+Y
b:long	aMBE
b:look	JK;a
b:loopt	;CWU
b:looptijd	CHo1
b:los	1X"a
b:läuft	3EaK
b:maand	AMJa
b:maar	lI_-
b:mail	i51D
b:mancanza	^^C=
b:massimo	D@Ah
b:may	6BEr
b:me	r//7
b:mediante	fLK=
b:meet	>GAh
b:mehr	a@UE
b:meld	G@@i
b:melden	C@He
b:merci	VaF>
b:met	O9IY
b:mezzo	kLD5
b:mindesten	GADd
b:minimum	8>aI
b:minsten	U>9W
b:mismo	P@XL
b:mit	TK(X
b:moet	WZ?H
b:moin	Y63X
b:moment	2GIo
b:momento	1HGo
b:month	;KHi
b:more	EABi
b:muss	]<?O
b:must	aN:G
b:más	I55k
b:máximo	@CAj
b:médical	FJ?g
b:mínimo	Q@^C
b:nach	)U5f
b:nada	U;EV
b:ne	W7MR
b:net	Bj2;
b:neue	?GDi
b:new	2<[Q
b:next	OG=[
b:nicht	iGCB
b:niet	^R0K
b:no	f#BM
b:noch	R<JX
b:nog	1],U
b:noleggio	@F]I
b:nos	^V<F
b:nosotro	>FRa
b:not	aV;C
b:notice	j=8?
b:notificación	eKK?
b:nouveau	5H;p
b:nouvell	ILAa
b:nuevo	E=@k
b:nur	L9cF
b:obra	C=8m
b:oder	][?B
b:of	T;^I
b:off	<0^]
b:oggetto	EFm3
b:ogni	9D1x
b:ohne	5Y.a
b:oltre	?VCU
b:om	=F5i
b:on	DGEb
b:once	A8@m
b:ons	a9XC
b:onze	=5VW
b:ook	;=:r
b:op	DAEd
b:opnieuw	BI<l
b:oponerse	iMM6
b:opzegg	]L>N
b:opzeggen	k@::
b:opzegtermijn	I:8_
b:otro	b@4L
b:ou	NN8X
b:our	<UMX
b:out	BCAe
b:over	686}
b:overeenkomst	8HfC
b:pagamento	Be?>
b:pago	DaAD
b:paid	GcCD
b:paiement	=PAV
b:par	gQ+F
b:para	m@+H
b:part	X@=P
b:parte	==[U
b:parti	eKI=
b:partir	@??j
b:party	^WM?
b:parviendra	D@Jf
b:pas	V7NQ
b:pasado	H@Je
b:passé	Ee:J
b:pay	JCGa
b:payable	ItF+
b:pec	jD;?
b:pendant	=7Ao
b:per	X9HR
b:periode	SJ7a
b:periodo	1BO]
b:permanencia	;Dh<
b:petit	MH8f
b:peut	&:C~
b:piano	EA?e
b:plan	GE@d
b:plazo	OOk3
b:please	BiFC
b:plus	P2L[
b:podrá	8=Eo
b:policy	@D^N
b:por	O7YN
b:possible	=HAh
b:possono	@ELg
b:preaviso	aCBC
b:preavviso	JB5a
b:presente	@R;^
b:prezzo	<GN]
b:prima	A?Ma
b:primero	GBAf
b:prorroga	UH7Z
b:prorrogado	EMDc
b:préavi	n5"?
b:prévenir	4FCm
b:prórroga	eFH@
b:próximo	Ye>=
b:pued	9CBl
b:puede	A9Bl
b:può	?7<m
b:qualsiasi	>JJc
b:quando	1JBj
b:que	]5PL
b:queda	4;aP
b:qui	a:VA
b:raccomandata	dZE8
b:rate	Y>5_
b:reach	WaK?
b:rechnung	?eE@
b:recibo	AX>S
b:reclami	JBFf
b:recommandé	rHG.
b:recommandée	hJC:
b:reconduction	MD>]
b:reconduit	]H6R
b:recour	G?Ie
b:remain	AK@l
b:rendez	>@Hh
b:renew	YH8X
b:renewal	5HHm
b:renouvelé	SK<Z
b:renovado	YK>P
b:rent	>Q>b
b:rental	BIJc
b:renueva	aI8P
b:repart	OJ6b
b:report	B?Kf
b:resta	CG=l
b:reste	I@Df
b:return	M8Ff
b:ricorso	H:Ak
b:rien	B;:m
b:rinnova	QK:a
b:rinnovato	:MEh
b:rinnovo	TE8[
b:rinuncia	eJG<
b:rispondiamo	KFGa
b:roll	VH-c
b:règlement	M]X;
b:réception	cIJ>
b:réclamation	I>Eg
b:résiliation	iKB9
b:s	]@:O
b:sagt	bLJ=
b:salvo	tEE/
b:same	gLE;
b:sans	4N>e
b:sarà	I9Dk
b:sauf	m@@:
b:scadenza	PG<Z
b:schriftelijk	o6C>
b:seit	FAAh
b:selbst	>KWR
b:sera	D50q
b:serve	aMHA
b:service	EFCf
b:servicio	_9BN
b:setzt	SL?W
b:shall	=IEf
b:should	F<Hk
b:si	a?AO
b:sich	Q93i
b:sie	^P'M
b:sigue	aH5L
b:sin	>:Bl
b:sind	.JR^
b:siniestro	F9:m
b:so	b;>G
b:sofern	cMH@
b:sola	E>Fi
b:solito	KCFb
b:solo	fB@?
b:son	c5<H
b:sono	:Rd@
b:sont	3Z9U
b:sous	<Q=a
b:spese	?VCU
b:stand	G=Ag
b:stilzwijgend	WH0[
b:stop	aHHB
b:stoppen	aFZ:
b:su	J5M]
b:sua	?EPW
b:subject	CA6l
b:successive	>J7k
b:suo	BD8k
b:sur	O7B^
b:suspension	EICd
b:take	>.Pr
b:tard	Z?CO
b:tegenbericht	]J?P
b:telken	]B)X
b:tell	O8Ha
b:tenzij	l@D9
b:term	(Mn=
b:termijn	c=RD
b:terminat	aMM?
b:termine	Ra1H
b:terug	L4Li
b:than	J=;d
b:thank	MNAa
b:that	0YEY
b:the	X?LS
b:then	QF0e
b:they	:C?m
b:this	D<He
b:ti	AE;h
b:tiene	349z
b:time	K]<M
b:to	@YNR
b:toch	N<Ba
b:tot	H98i
b:tous	LAEd
b:tout	14>z
b:toute	a:@M
b:trascorsi	D5Aq
b:tu	[Ae8
b:tutto	;8T^
b:tácitamente	BK7l
b:término	MJb@
b:uiterlijk	[C;N
b:um	TH=a
b:un	aT=C
b:una	]%IS
b:und	UK+Y
b:under	>FM_
b:une	Y6UL
b:unles	}P@"
b:unpaid	J]=I
b:uns	m5<@
b:unter	gFJ:
b:until	RH?Y
b:upon	MH@]
b:us	X?5Y
b:usted	OX7P
b:uw	/5Lg
b:va	ZC,a
b:vale	/*ZR
b:vanaf	BH=i
b:vanno	C>?m
b:vanzelf	ECbB
b:vast	@FaE
b:vencimiento	<j;B
b:vengono	HBBf
b:verhuurder	4HCm
b:verlengd	[GV>
b:verlängert	WG8[
b:verlängerung	4HCl
b:vertrag	@AYU
b:vez	B9Dn
b:via	C@XR
b:vigencia	PBe:
b:vigente	<FEh
b:vincolo	>EXN
b:volta	>G9q
b:vom	::Hm
b:voor	H8XO
b:voortgezet	OL9a
b:vos	;7Ik
b:votre	Y'e<
b:vuole	mC<6
b:wait	HI:h
b:was	@;SV
b:we	U2+^
b:we'll	5^NL
b:weer	NB2i
b:weitere	?HDe
b:wenn	eVB?
b:wer	O?<Z
b:werden	EDEa
b:which	5EUV
b:who	QG>[
b:wie	KP4^
b:wieder	G@;f
b:wil	_X?@
b:will	AE7h
b:wir	9Z?[
b:wird	SaR?
b:wish	aLJ@
b:with	8?Rd
b:within	:X<X
b:worden	BB=k
b:writ	u>G1
b:written	lJJ6
b:wurde	5EaH
b:ya	GG=c
b:year	bDAC
b:you	K>XT
b:you're	?EcD
b:your	D=gH
b:zahlung	?^GI
b:zeggen	GD;b
b:zij	8L=n
b:zijn	Te?=
b:zit	CF>k
b:zonder	MG;a
b:zu	87<r
b:zum	a=:G
b:{x}	V<Ea
b:¤	:aBT
b:à	ac,D
b:ça	RaU?
b:écrit	^<ER
b:été	??_J
b:être	H7Ej
bb:# #	@:XS
bb:# %	=SNN
bb:# and	@@YR
bb:# de	F@dA
bb:# der	J:[Z
bb:# die	DJf>
bb:# if	MbK>
bb:# per	HW?S
bb:# {x}	J8:m
bb:# ¤	:cBJ
bb:. #	-QWR
bb:: #	G6XQ
bb:: {x}	3<0y
bb:a further	1a3V
bb:a los	?'=}
bb:a mezzo	kLD5
bb:a été	AFaF
bb:after that	;KLf
bb:al {x}	=K;k
bb:and renew	SJ?X
bb:and you	=KIe
bb:art .	L8O^
bb:at least	a==I
bb:automática por	AMFc
bb:automáticamente por	FL9i
bb:avec un	?^ZD
bb:avis de	b:>C
bb:aviso de	=CFi
bb:bail est	YNY?
bb:be return	KALc
bb:bedrag binnen	LdK:
bb:bei uns	bDGA
bb:bij de	L9Hk
bb:bis {x}	VG8W
bb:by giving	>KLa
bb:cas de	@EGf
bb:caso di	DCCh
bb:con preavviso	DH<f
bb:con raccomandata	a_M8
bb:con una	hBa.
bb:conclu pour	DKg9
bb:condition de	][D?
bb:congé donné	eKC>
bb:contract ends	DMDe
bb:contrario con	eML;
bb:contratto si	JL9c
bb:dans les	<[=Q
bb:dans un	?PCX
bb:de eerste	A@YK
bb:de factuur	M7Kj
bb:de la	7JdD
bb:de los	AU@R
bb:de moin	@F@g
bb:de más	MHEa
bb:de nous	YbG9
bb:de overeenkomst	>KdF
bb:de régler	MdM<
bb:de {x}	>EMa
bb:del {x}	FI:h
bb:dentro de	;V6V
bb:despué de	DCBi
bb:donné par	cJF=
bb:duración de	FKg8
bb:durata :	AEk5
bb:durata di	BFo1
bb:délai de	YT/K
bb:een termijn	j?=B
bb:einhaltung einer	cLL=
bb:el contrato	=EMa
bb:el plazo	?X6T
bb:el servicio	[9ET
bb:el {x}	76S_
bb:en cas	FCGd
bb:en demeure	JaJB
bb:en el	EI>a
bb:en los	=fC?
bb:en un	>6>s
bb:en wordt	QM>Z
bb:ends on	ALCh
bb:er nicht	f@IF
bb:er verlängert	DMEb
bb:es de	>EVT
bb:es por	GLf:
bb:est de	_B6H
bb:euro #	IK9]
bb:extend by	=JBg
bb:for a	9EaH
bb:for another	FK6k
bb:for successive	?K:g
bb:for the	6@@p
bb:for up	KHCa
bb:for {x}	aIEC
bb:frist von	[O9I
bb:from you	hHJ9
bb:garantía de	LJAa
bb:give you	.9Ax
bb:ha durata	GKa?
bb:haben sie	D;Fi
bb:if you	;0_]
bb:il contratto	<E]O
bb:il {x}	D=cC
bb:in caso	DCCg
bb:in writ	n>H9
bb:inachtnem van	cJ<B
bb:innerhalb von	9V=R
bb:is extend	=JCg
bb:is more	LDJa
bb:it is	@VAY
bb:it will	EMGa
bb:it's been	EG;g
bb:jederzeit mit	0GAr
bb:jeweil um	RL>[
bb:jusqu'au {x}	PC6]
bb:krijgt u	C6Go
bb:kunt u	ACHg
bb:können sie	FDKc
bb:la cobertura	CDBf
bb:la prórroga	kLK5
bb:laat het	Y;GP
bb:las obra	FB:i
bb:las part	gNJ8
bb:laufzeit bis	aG9Q
bb:le bail	=LS]
bb:le délai	UH:T
bb:le préavi	gH?<
bb:le {x}	W2_E
bb:less than	jKK7
bb:lettre recommandée	hJC9
bb:lo contrario	bNN>
bb:los primero	GBAf
bb:länger als	:DGh
bb:mehr als	<CIj
bb:membership runs	GNGa
bb:merci de	WcI:
bb:met inachtnem	cJ<B
bb:moin de	7?<n
bb:momento con	=KLd
bb:more than	DADi
bb:must be	=7Fq
bb:must give	CIHa
bb:más de	>>:q
bb:nicht mehr	cK[9
bb:nicht mit	iML6
bb:not less	iKK8
bb:o pec	eJK<
bb:of your	8LOf
bb:ohne kündigung	?JCc
bb:om de	BD:j
bb:on the	JM;g
bb:on {x}	4EXY
bb:op de	SE4a
bb:op met	TJ?R
bb:op {x}	=9Ne
bb:over for	KMBb
bb:paid within	MgN9
bb:par lettre	dMH=
bb:par périod	=JOa
bb:par écrit	e=GK
bb:party give	aMMA
bb:payable within	LiI7
bb:per altri	5>.|
bb:per {x}	NJ<^
bb:period of	2PVU
bb:periodo de	CI5l
bb:più di	A95r
bb:plazo de	?N,d
bb:please pay	LbL=
bb:plus de	A6:t
bb:por otro	GH?c
bb:por {x}	bON>
bb:preavviso di	VE=R
bb:prorroga por	OJ<]
bb:préavi d	?LJc
bb:préavi est	YH=L
bb:può essere	DCJg
bb:périod de	>KO]
bb:raccomandata o	bKL?
bb:reclami :	LFFb
bb:rendez vous	FFJa
bb:renew for	LH5f
bb:renew unles	gMM9
bb:renovado por	@NDd
bb:repart pour	CK9i
bb:runs until	BMDe
bb:salvo disdetta	cOO=
bb:se ha	=F8i
bb:se non	R>BZ
bb:se prorroga	PH6_
bb:se renueva	WJ9U
bb:sera reconduit	EMEb
bb:setzt sich	BL@g
bb:si rinnova	NK:_
bb:sich um	LJ9d
bb:sie können	Y>KQ
bb:sont conservé	HGIa
bb:stilzwijgend verlengd	6L;n
bb:successive period	AL<g
bb:suspension possible	FMFa
bb:telken met	PH;]
bb:tell us	A9Jl
bb:term :	DlE1
bb:term of	BCj<
bb:termijn van	f?7H
bb:termine di	NP5V
bb:the last	@B7o
bb:the renewal	6LJk
bb:to be	9UDX
bb:to us	aDMD
bb:to you	;T>X
bb:tous les	LAEd
bb:tout moment	:KKf
bb:tácitamente por	BK7l
bb:um jeweil	=K>j
bb:um {x}	iNL8
bb:un plazo	MT7U
bb:una antelación	nHA3
bb:una vez	EDEe
bb:und ist	>_JP
bb:und verlängert	AMDg
bb:unles either	aMMA
bb:unles you	lLL1
bb:unpaid for	MJCa
bb:unter einhaltung	gGK9
bb:until {x}	SK?V
bb:up to	BT>V
bb:van de	=8/s
bb:van een	aMH@
bb:verlengd met	6MaK
bb:verlängert sich	JI8g
bb:vous parviendra	D@Jf
bb:we need	qIK/
bb:wenn er	a@JO
bb:wieder für	<FDj
bb:wordt stilzwijgend	JL;a
bb:writ within	B>Li
bb:y a	BD7j
bb:y se	N?>^
bb:you give	aLM@
bb:you have	K>7j
bb:you may	ANNa
bb:your account	PP;W
bb:zahlbar innert	MfK9
bb:{x} ;	FE:a
bb:{x} and	AFGd
bb:{x} con	A=j;
bb:{x} danach	BK?b
bb:{x} de	4JGm
bb:{x} e	NG.g
bb:{x} en	@E0t
bb:{x} et	WF.Z
bb:{x} kündigungsfrist	]K>J
bb:{x} pour	CZa9
bb:{x} salvo	kMK5
bb:{x} sofern	aOO?
bb:{x} und	VJ;W
bb:{x} unles	qJI,
bb:{x} wenn	aOO?
bb:{x} y	5A:u
bb:à la	F:Gf
bb:è di	HId?
f:!	c>P@
f:#	=PSU
f:%	ABHa
f:.	GFKa
f:?	3?V_
f:a	?eQC
f:aan	N[4T
f:abbuchung	ABcB
f:aber	V<@R
f:ablauf	4=aO
f:abonnement	;:9j
f:account	5>aP
f:after	@QOT
f:agreement	bEID
f:ahí	>ZaC
f:al	;_QK
f:alleen	Y@?Q
f:almeno	EHCd
f:als	@JQY
f:also	;ALa
f:altri	UC?Z
f:am	b=FK
f:an	O:-g
f:anche	B2(|
f:anno	ECHa
f:annual	9Q?d
f:annuelle	aEQ;
f:année	O@JY
f:another	@BdA
f:ante	7OSW
f:anticipación	G?Q[
f:any	?Z:V
f:app	e<<G
f:are	>ON[
f:arrêter	BCd?
f:as	7Tj8
f:assuranc	JaHD
f:assureur	AB@g
f:at	?TaI
f:atentamente	=B6s
f:auch	U9MZ
f:aussi	ABIe
f:avant	S6aG
f:avec	<?Oc
f:avez	6:aQ
f:año	BH;h
f:b	aL8P
f:back	KF<b
f:baja	Q@SP
f:balance	T@?[
f:bank	KR>V
f:be	BaHK
f:before	<?VV
f:beginnt	AC>i
f:bei	K]:M
f:bescheid	:E6o
f:betaalt	BjS7
f:betal	9:>u
f:betalen	Y>CS
f:bien	L=9b
f:bij	L3%v
f:bis	DT5_
f:bitte	AU*^
f:bleibt	ZU7M
f:blijft	MY:V
f:bonne	N@8a
f:brief	?ISX
f:buon	EF:h
f:by	;6<w
f:c'est	EW_=
f:cada	W3[K
f:call	f;>@
f:cambia	@Gg<
f:can	9aLJ
f:canone	TA;[
f:card	E0Nr
f:carta	@]JN
f:casa	]?6J
f:ce	RaP;
f:cette	?HQZ
f:change	CLGb
f:chat	i@C=
f:che	@QHW
f:chi	0=Ig
f:chiuso	CIFd
f:ci	?51y
f:claim	H=<j
f:client	>Z:X
f:cliente	O6Pa
f:clos	MG=Z
f:cláusula	M=L[
f:code	[_D?
f:come	:<XX
f:compagnia	TU?T
f:comunidad	HB>h
f:con	;WRM
f:conforme	BC?k
f:consommation	KKDa
f:consumer	@I[N
f:contract	@DYN
f:contrat	=JUU
f:contrato	@?Na
f:contratto	<O]L
f:copie	R>C^
f:cordiali	;<[T
f:cover	HaDF
f:cuenta	9T4^
f:cuota	U;A]
f:cure	[I8_
f:customer	JZ?R
f:d	6ANb
f:d'hiver	8BHk
f:daarna	WYb1
f:dag	=R9h
f:dalla	Z[a7
f:dalle	U?=W
f:dan	WUX?
f:dann	LU8X
f:dans	;XaA
f:dass	AIEc
f:date	JJ:a
f:debit	QmL:
f:del	?5Va
f:della	29^Q
f:den	XG/T
f:derecho	H<Eh
f:des	?YIU
f:despué	D[a>
f:deuda	QgF8
f:deux	@ETa
f:deze	-GNg
f:diciembre	Q:NY
f:die	Oa2S
f:direct	QmL:
f:diritto	@S8a
f:disdetta	I@aF
f:do	;[b;
f:don't	_6QE
f:donné	]<TO
f:dopo	[W8I
f:dos	a<a<
f:dossier	[9Ia
f:drop	@XAX
f:due	EaHQ
f:durante	9GZT
f:durch	<W>T
f:durée	O3O]
f:dès	<BSd
f:défaut	WjG2
f:día	Q7bD
f:e	ImJ=
f:een	PU?Q
f:ein	Wa6A
f:einde	9KIc
f:eine	>P<^
f:einen	PK=a
f:elle	@GYV
f:ende	D9bG
f:ensuite	CWg7
f:er	S8gE
f:es	[Y=E
f:escrita	GECb
f:escrito	C=i=
f:ese	E[d5
f:essere	@AHk
f:esta	Z_T6
f:está	@q=2
f:et	XaH>
f:eur	3kZ5
f:euro	L^T?
f:even	@Z8R
f:factuur	6=ZZ
f:faire	A?L_
f:fee	=T@X
f:fees	8XRU
f:fermé	SA=e
f:fianza	JC>b
f:fin	O7YL
f:finish	Q>5e
f:fino	[<LP
f:firma	M<UV
f:first	<AYP
f:fixed	KU:Y
f:foto	C>Hi
f:frai	0_5X
f:free	DC?g
f:freundliche	ZL@L
f:freundlichen	AEGd
f:frist	XP[=
f:from	F7[N
f:gaat	cSV=
f:garantie	W]<D
f:geen	a/1i
f:gegen	LZ;M
f:geht	C]8S
f:gekündigt	@:VY
f:geld	>=9n
f:geldig	QG8a
f:genügt	_H]9
f:gesloten	G@?l
f:gilt	_NY;
f:gli	EV>Y
f:grati	9R0_
f:groet	e6=A
f:grüßen	AEGd
f:h	5PFe
f:ha	>/Dj
f:haben	71Z[
f:hai	?CcE
f:has	JG.i
f:hasta	:QWV
f:have	I4VV
f:hay	U@EY
f:hebben	@L9_
f:heeft	aR6X
f:het	(S[X
f:hoeft	^?MG
f:huurder	;JUZ
f:if	@[8X
f:ihnen	C7Eg
f:ihr	^78R
f:ihre	SCaE
f:il	IIfB
f:importo	G9G_
f:instalment	E]Z?
f:insurance	IABd
f:invoice	L.Es
f:ist	UI?U
f:it	;Tj@
f:iva	F<6m
f:jahr	Vd@<
f:je	WaCB
f:jeweil	TDaA
f:junta	C=XS
f:jusqu'au	e/QA
f:kan	B>Ic
f:kann	=3>r
f:kantoor	F?Ak
f:karte	KF7a
f:keep	<OTP
f:keer	;AEg
f:keine	6?Z]
f:klachten	<<U[
f:know	<YZH
f:kosten	EV^?
f:kostet	9CFi
f:krijgt	;H8h
f:kunt	@>YR
f:kündigen	<AOf
f:kündigung	bBM?
f:kündigungsfrist	5Ch=
f:l	=[;R
f:l'avance	JZa;
f:la	D^@S
f:laatste	4Dg@
f:las	5TKa
f:last	R<6b
f:late	HJ@e
f:le	:QUR
f:leave	?G[N
f:lei	><bG
f:les	;V6a
f:lettre	QMd=
f:ley	>W3b
f:lieu	E@Dd
f:lo	Pa=E
f:loopt	;ag6
f:ltd	BDIe
f:m	M5Q]
f:ma	aS3V
f:maar	EF=i
f:mail	^:QE
f:manutenzione	[<9Q
f:may	XS<O
f:me	d=CF
f:melden	<^IJ
f:merci	=M3f
f:met	@[WG
f:mijn	ODDa
f:mindestlaufzeit	AIb?
f:mit	<SVO
f:moet	FU<Y
f:mois	T?MW
f:moment	V9LV
f:monitor	aIBE
f:multa	P_<E
f:must	I^]<
f:más	W]V:
f:même	X=TL
f:möglich	?BRa
f:nach	GI>^
f:nada	T;ZH
f:name	<PDd
f:ne	Kj_/
f:need	B=;p
f:nel	D@9m
f:nicht	X@MP
f:noch	C[8N
f:nodig	IH@c
f:nog	e?Z;
f:non	?ZON
f:nos	O@[H
f:nosotro	SWX@
f:noth	H8Oc
f:nous	LEbF
f:nouveau	8<YU
f:novedad	HF?d
f:nuevo	IHAa
f:number	;JRT
f:nuovo	J;:d
f:o	6aCU
f:oder	=da8
f:of	M2P]
f:oficina	<BXT
f:ogni	HDHa
f:om	aX>;
f:on	LSb=
f:one	]>f6
f:ons	W;GY
f:onze	ZV8J
f:ook	W[,I
f:op	:FXV
f:open	>8XU
f:opzeggen	V@aB
f:opzegtermijn	RLd9
f:or	XW8L
f:ore	@IKb
f:otherwise	XL]@
f:otra	B4aS
f:otro	Z7XL
f:ou	Fa.X
f:our	DA7k
f:out	S@[H
f:ouvré	U[T?
f:over	5OO[
f:owner	9PJb
f:p	G2ZK
f:paga	DZ5Q
f:pagamento	_Y<C
f:pago	;U8]
f:paid	I/:w
f:para	PK-^
f:park	@O=a
f:part	W1PV
f:partir	9/Nh
f:pas	I_];
f:pass	E=Ba
f:passé	LQ;W
f:pay	;;Jf
f:payment	_G@N
f:pec	Daf6
f:per	:=S_
f:period	:>^Q
f:periodo	A9m9
f:peut	9IKd
f:più	+c<M
f:place	C^<L
f:plan	>BQ_
f:plazo	J]:Q
f:please	@E[N
f:poi	A_9M
f:policy	I^@F
f:polizza	AR;X
f:por	C>UY
f:possible	EA=e
f:pouvez	IBGc
f:precio	;=Bp
f:presente	/ZNS
f:prezzo	P=EZ
f:prij	:HaJ
f:prima	9LGa
f:prix	[E]=
f:prorroga	D=]K
f:prossima	SS@Q
f:prueba	OB7d
f:próxima	]>AO
f:puede	:6Oa
f:put	<F@l
f:qr	9c9G
f:quand	@A?k
f:quando	VDa=
f:que	HGk<
f:queda	GY:U
f:quedamo	eLM<
f:qui	7>Lf
f:rata	@8Ge
f:recesso	I?Ea
f:rechnung	OM?W
f:reclami	>IRa
f:reconduction	]HT?
f:reconduit	TDd:
f:refundable	?FTY
f:remain	Q[R?
f:remise	R>EX
f:renew	>B<i
f:renewal	_S@G
f:rental	EB@g
f:reply	=DRV
f:resta	>@?n
f:revisión	W=FP
f:ricevimento	7IV^
f:ricorso	Ega4
f:rien	=LbD
f:rinnovo	_Ig2
f:rispondiamo	?MXT
f:roll	GGg8
f:rule	aAS?
f:résiliation	U:_F
f:s	UF:[
f:saludo	CJHc
f:saluti	Z3VF
f:same	JEl5
f:sans	NQ/Z
f:scadenza	;:QV
f:schriftelijk	:>^P
f:sconto	6?8s
f:se	6hJI
f:seguro	G=2p
f:sein	=<=n
f:senza	@Z@V
f:service	VcW5
f:servicio	YaW:
f:si	0NVZ
f:sich	@N^I
f:sie	*NEe
f:sigue	aA?T
f:sin	EF<g
f:sind	WQ^7
f:sinistro	MJ:d
f:so	81Cn
f:son	BGbF
f:sono	aU=E
f:sont	c:CI
f:sous	>DUZ
f:spese	GrF.
f:spätesten	:OPU
f:staat	RX9Q
f:stop	=[GN
f:su	?VGT
f:sua	D;Dk
f:sul	DD8l
f:suo	M@>k
f:sus	Y>;O
f:t	?CXQ
f:tacite	^LX9
f:tacitement	UJb8
f:take	MV>R
f:tard	8FZR
f:tarjeta	GDaF
f:te	YM<T
f:team	HI=b
f:tell	FFj8
f:tempo	=AAj
f:ten	C=P[
f:tenzij	AIbB
f:term	HBbF
f:terme	E=SR
f:tevoren	:FIa
f:textform	<C]R
f:than	<[CU
f:thank	JH>_
f:the	Mc[9
f:then	<Vc=
f:there	BD9o
f:thing	JFIa
f:ti	4W2_
f:tiene	I5Ib
f:tient	I>Gg
f:time	6PWS
f:to	=HO[
f:tot	U?HV
f:toute	@M>b
f:tutti	@FFa
f:u	TM9[
f:uhr	]46]
f:uit	QbF=
f:uiterlijk	1@Qc
f:um	YEi6
f:una	C9VW
f:und	5Q.l
f:une	E4Fj
f:unit	EC;l
f:unles	JJh8
f:unpaid	JcE@
f:uns	Y<QO
f:up	=QaD
f:us	C?i?
f:uur	A^>H
f:va	WS?L
f:vanaf	<O:l
f:vanno	8FQa
f:vencimiento	L9ZO
f:verleng	DMEa
f:verlengd	:EOc
f:vertrag	RbT;
f:vez	I8Dk
f:vi	KR@W
f:via	2=.{
f:viene	7F>o
f:vol	D>Qa
f:volta	LeI;
f:vom	A^@Q
f:von	?P[K
f:voor	MCfC
f:vooraf	@YKR
f:voorwaarden	=9O]
f:vorher	>bKB
f:vos	RXd4
f:votre	^6:[
f:vous	<P[O
f:vriendelijke	AEGf
f:we've	ZFh5
f:weiter	[F^>
f:wenn	@HVT
f:werden	P9NZ
f:weten	@9WT
f:which	>VZG
f:who	CR<]
f:wie	WZ:Q
f:wieder	dFC>
f:wij	gRC?
f:will	>cHS
f:wird	H9Ed
f:with	MQ+^
f:within	E9Ma
f:worden	GG7e
f:wordt	7URa
f:would	GN:]
f:wurde	E;Hh
f:y	:]j5
f:ya	8=Kk
f:year	>DcA
f:you	:MaJ
f:you're	eJ[7
f:ze	C>aK
f:zelf	<>?o
f:zijn	M7ST
f:zit	^Eb<
f:zugang	W;Ga
f:ça	JUa@
f:è	XSU?
f:échéance	IGaD
f:été	EI@_
f:être	>@Ei
f:über	:UIW
ff:! !	a>EN
ff:# #	6NVP
ff:# %	ABHa
ff:# .	=]JO
ff:# a	@H]J
ff:# eur	3f[:
ff:# euro	BaMJ
ff:# h	6Q7g
ff:# uhr	]?7U
ff:# y	AHbA
ff:# {x}	FA9k
ff:% p	>8XM
ff:: .	5I7n
ff:: il	d;;J
ff:: le	D5Pd
ff:: {x}	NLo.
ff:; in	H?VZ
ff:; la	QE@a
ff:a #	6YGT
ff:a .	>5XN
ff:a las	7d9I
ff:a los	:<aG
ff:a partir	B<UV
ff:a su	QX7S
ff:a {x}	@>8m
ff:ab {x}	7?ZX
ff:after {x}	=CO^
ff:al {x}	T7KX
ff:alle #	Y;.[
ff:an .	=R?a
ff:ante del	G8Wa
ff:any time	?XIS
ff:at any	:WHY
ff:au plus	>?Ah
ff:au {x}	3W9a
ff:avant le	D>P]
ff:before {x}	KK?e
ff:bent u	ZZ=H
ff:betalen .	HAFd
ff:bis #	GD9g
ff:bonne année	DEFc
ff:cada {x}	a>JN
ff:can be	CIIa
ff:chiuso il	EKHa
ff:con la	P?ZO
ff:con {x}	=/X^
ff:cordiali saluti	<G[Q
ff:dal ricevimento	7IV^
ff:dalle #	U?=W
ff:dan bent	^]K9
ff:dans les	Cd?F
ff:dat je	SJ^@
ff:date .	I.Es
ff:date :	@eHF
ff:days .	?KWT
ff:de antelación	CFDb
ff:de anticipación	G?Q[
ff:de dag	?UD^
ff:de la	N=N[
ff:de las	T8ZL
ff:de los	cC>J
ff:de una	SF>^
ff:de usted	aaH9
ff:de votre	_Fa:
ff:de {x}	B2Cl
ff:del contrato	H7@l
ff:del {x}	1HBj
ff:des assuranc	JaHD
ff:di {x}	K<VS
ff:direct debit	QmL:
ff:doet u	[YY;
ff:du code	LaJC
ff:du contrat	HEaB
ff:du {x}	1Y6[
ff:durante {x}	9GZT
ff:e il	Ub@I
ff:e le	JC@b
ff:el {x}	bP3Q
ff:en cour	a.DP
ff:en la	R69h
ff:en {x}	LX5R
ff:ende der	8>aK
ff:ese día	IDg;
ff:finish on	SH:]
ff:fino al	[<LO
ff:for a	@YLL
ff:for you	KHaC
ff:frai de	FcFA
ff:freundlichen grüßen	AEGd
ff:h .	JDJa
ff:have to	=BO]
ff:if the	UD9^
ff:if we	U@VM
ff:if you	DT*c
ff:il #	e@7T
ff:il canone	RA;a
ff:il contratto	FUb:
ff:il est	UD_@
ff:il se	IGl5
ff:il {x}	B;aT
ff:in de	a95^
ff:in der	9[TL
ff:in the	OU?P
ff:in your	>JN_
ff:in {x}	X0MS
ff:is op	?^AG
ff:je in	aLT?
ff:jeweil {x}	ZJc:
ff:jusqu'au {x}	g0LB
ff:klachten over	=CWV
ff:krijgt u	BP?]
ff:kunt u	E@WT
ff:l'avance .	K[a>
ff:la compagnia	TU?T
ff:la consommation	KKDa
ff:la junta	E?ZP
ff:la polizza	AR;X
ff:la résiliation	R;ZO
ff:las #	=U:W
ff:las part	G9TX
ff:last {x}	FEFb
ff:le contrat	ES;[
ff:le service	K^[;
ff:le {x}	F0Je
ff:les {x}	CdQB
ff:lieu le	ID=h
ff:los {x}	Oa^8
ff:m .	?=YW
ff:melden .	CaU?
ff:met een	R@=a
ff:met vriendelijke	AEGf
ff:met {x}	@Vg8
ff:mit der	=BDi
ff:mit freundlichen	AEGd
ff:mit {x}	M[W@
ff:must be	U]X=
ff:nach der	>:Fm
ff:nada .	I@NY
ff:nicht mehr	DJ@h
ff:niet ?	FL8i
ff:niet op	A5Al
ff:non deve	L9Ia
ff:not for	LJc?
ff:nous vous	6?Jj
ff:of {x}	DHDe
ff:on a	=B?l
ff:on the	<e?E
ff:on {x}	MJaE
ff:op {x}	<&hH
ff:par lettre	IHd=
ff:par tacite	VLZ?
ff:para que	BDDg
ff:pas de	<a:T
ff:pendant {x}	F@ZR
ff:per il	Yc<=
ff:per {x}	@PUT
ff:plus tard	<LAc
ff:por escrito	C=fA
ff:por otro	GLd>
ff:pour la	E]R@
ff:pour {x}	]6WG
ff:prima .	?>Ka
ff:può essere	BHLd
ff:que no	CA<m
ff:que vous	HDg<
ff:reconduit tacitement	[LY@
ff:roll on	HHd<
ff:salvo que	I[a9
ff:se la	G<Ai
ff:se non	>[RO
ff:se prorroga	D=]K
ff:se termine	@<RT
ff:seguro de	KA>d
ff:si la	FC>h
ff:si no	B^;Q
ff:sie nicht	KQ7[
ff:sie uns	@>?k
ff:sous {x}	>EQ_
ff:tacite reconduction	VLZ?
ff:tell us	LKd<
ff:termina el	a=GG
ff:termine le	@<RT
ff:than {x}	D]?M
ff:thank you	KH>^
ff:that you	HI?f
ff:the agreement	BIGb
ff:the box	KB@c
ff:the last	>EEh
ff:there is	JJFa
ff:to pay	AHJd
ff:to the	I;XN
ff:to {x}	V>?V
ff:to ¤	KG;h
ff:tot {x}	c12I
ff:tout moment	ECCf
ff:u het	A>L^
ff:uiterlijk {x}	:BEe
ff:until {x}	aD<N
ff:up to	8U9Y
ff:van tevoren	?J@h
ff:van ¤	TKb?
ff:verlängert sich	DWc;
ff:vom {x}	:>Bl
ff:voor de	E8Hf
ff:vous avez	7?3w
ff:vous pouvez	IBGc
ff:vriendelijke groet	AEGf
ff:we have	aD=V
ff:we may	TV@K
ff:we will	KlI9
ff:wij u	RH@Z
ff:wir {x}	A>Al
ff:wird der	FCHa
ff:wird die	LW?V
ff:with the	<J@k
ff:within #	;GP]
ff:y el	@=:k
ff:y la	IgR8
ff:you .	BGaF
ff:you may	U=KU
ff:you pay	HA<j
ff:you tell	LKd<
ff:{x} #	5O?c
ff:{x} .	T?JX
ff:{x} :	N]X@
ff:{x} ;	_W2J
ff:{x} a	@;aQ
ff:{x} al	>9;u
ff:{x} and	HY_@
ff:{x} aprè	@UB[
ff:{x} auf	<??m
ff:{x} avant	BAfB
ff:{x} bis	=V>U
ff:{x} dalla	[a]6
ff:{x} de	/FJf
ff:{x} di	Q@ZM
ff:{x} e	:<aU
ff:{x} en	6PEh
ff:{x} et	Eab7
ff:{x} in	TP8W
ff:{x} na	<X;a
ff:{x} nach	V9J^
ff:{x} no	G^?G
ff:{x} of	P<@a
ff:{x} opzegtermijn	JMd;
ff:{x} ouvré	U[T?
ff:{x} per	=@S]
ff:{x} pour	F=aL
ff:{x} prima	<@Gh
ff:{x} si	U>OT
ff:{x} van	>G9m
ff:{x} voor	=CfH
ff:{x} vor	=:Lc
ff:{x} vorher	?cM@
ff:{x} y	2/0~
ff:{x} zum	HY[<
ff:{x} à	66_[
ff:¤ .	EN:^
ff:à #	::=r
ff:à défaut	[kI.
ff:à l'avance	JZa;
ff:à tout	ECCf
form:false false false	&IVk
form:false false true	)<Uo
form:false ours	-EUn
form:false theirs	BD?c
form:false true false	^I4Q
form:false true true	E=O^
form:true false false	F45j
form:true false true	~83"
form:true ours	~2);
form:true theirs	SK1W
form:true true false	U9"a
form:true true true	~D52
ka:after	>WJS
ka:amount	0i-H
ka:apply	:0Qa
ka:before	c9BU
ka:bill	>m:>
ka:by	<ah;
ka:can	3R5f
ka:closed	T5aE
ka:contract	TUX@
ka:cut	NZ7L
ka:dated	LaU<
ka:debit	[W2L
ka:deliver	)_6U
ka:discount	J*Ay
ka:dunning	9]TP
ka:ends	s9i"
ka:free	LC3i
ka:from	7a=S
ka:goeson	<3z6
ka:guarantee	GN/e
ka:if	BBbO
ka:instalment	D3]L
ka:insurance	Y4?]
ka:itself	;Av7
ka:leave	<O^M
ka:money	.JNa
ka:month	".N{
ka:new	B-9q
ka:not	=OTX
ka:owed	<b2Q
ka:paid	7)Ug
ka:pay	<~)4
ka:period	k?d+
ka:permit	aHW7
ka:please	b6<J
ka:premium	9.<u
ka:price	1P>g
ka:received	;_OI
ka:refund	I04p
ka:renew	M?|.
ka:rent	FGBa
ka:send	NM6]
ka:starts	6XcC
ka:subscri	W>2a
ka:trial	7?_K
ka:valid	GCd@
ka:visit	<Q7c
ka:want	a<RE
ka:we	ST?P
ka:within	[:QM
ka:year	W?_A
kaa:after bill	JoK0
kaa:after ends	I3Jn
kaa:after goeson	HLj6
kaa:after tell	DaEB
kaa:after year	GHLa
kaa:after you	A>[Q
kaa:already ends	dAHB
kaa:already not	]<AK
kaa:before already	gLK9
kaa:before cancel	fNM:
kaa:before ends	sED7
kaa:before if	aI<E
kaa:before new	5I[_
kaa:before not	C<?d
kaa:before period	aMFA
kaa:before price	?MLa
kaa:before renew	hJ>I
kaa:before tell	aAHD
kaa:before you	P7GY
kaa:by notice	>MXU
kaa:by you	:gV9
kaa:can cancel	?ITX
kaa:can not	:FDk
kaa:can you	HCDd
kaa:cancel goeson	iMK6
kaa:cancel notice	@K_J
kaa:contract if	IA9b
kaa:dated bill	GnB0
kaa:dated ends	bKG@
kaa:debit you	?GCh
kaa:ends by	5LTe
kaa:ends contract	aGX=
kaa:ends not	Z>NN
kaa:ends period	cMD>
kaa:ends rent	aLG@
kaa:ends tell	SH=R
kaa:ends year	^Ka7
kaa:ends you	^0GU
kaa:from day	@NBY
kaa:from we	8D7r
kaa:goeson you	A?Hf
kaa:if goeson	:LaY
kaa:if lateby	UKa9
kaa:if not	C?YS
kaa:if renew	KAt6
kaa:if tell	:DTW
kaa:if we	QW@N
kaa:if you	P7YN
kaa:itself renew	MAl4
kaa:lateby before	7GEe
kaa:lateby cancel	TG@R
kaa:lateby tell	>LYP
kaa:money year	DF?i
kaa:not before	(HPg
kaa:not by	S?SO
kaa:not cancel	8@aM
kaa:not goeson	@Jm4
kaa:not if	9GMe
kaa:not paid	?DEg
kaa:not pay	;_:K
kaa:not refund	RH>X
kaa:not renew	6H[_
kaa:not tell	4FdH
kaa:not you	^]H<
kaa:notice tell	:DX]
kaa:notice you	cJF@
kaa:pay rent	>^MM
kaa:pay you	;XEQ
kaa:period if	YL^;
kaa:price money	=ABn
kaa:renew contract	BLFa
kaa:renew itself	>Gi?
kaa:renew not	GLaD
kaa:renew period	GMa@
kaa:renew unless	BMaH
kaa:renew year	[Kk-
kaa:rent before	=L?f
kaa:tell not	PC:Z
kaa:tell notice	IE=a
kaa:tell pay	;RF]
kaa:tell we	:I;i
kaa:tell you	4YXK
kaa:unless cancel	.HKk
kaa:unless tell	<JLb
kaa:want you	-FaS
kaa:we by	IdN<
kaa:we contract	SG?a
kaa:we tell	5GQa
kaa:within you	dCV<
kaa:year ends	^La8
kaa:you already	:CXW
kaa:you before	7DP^
kaa:you bill	<^HJ
kaa:you can	7TDa
kaa:you cancel	:9bL
kaa:you debit	XN6S
kaa:you ends	_/a;
kaa:you form	@aXA
kaa:you from	;I?d
kaa:you if	@;Mc
kaa:you insurance	]=8X
kaa:you not	S7WN
kaa:you pay	Ke>@
kaa:you premium	VB=Y
kaa:you received	E>Ob
kaa:you renew	9KYY
kaa:you tell	=E;h
kaa:you we	Z=DQ
kb:after	.U=g
kb:already	L3:i
kb:amount	-f@F
kb:apply	?AKe
kb:before	F>K_
kb:bill	H~%,
kb:by	KP6_
kb:can	:25~
kb:cancel	z="?
kb:contract	F>z5
kb:cut	<B1p
kb:dated	DSdA
kb:day	Q1/e
kb:debit	@YQL
kb:deliver	O&1u
kb:discount	>m,B
kb:dunning	VB:]
kb:form	U)j<
kb:free	+6Lm
kb:from	CR8a
kb:goeson	Z78b
kb:guarantee	;1)~
kb:if	aF@O
kb:instalment	EG)m
kb:insurance	F-bO
kb:itself	XD1a
kb:leave	W)EU
kb:month	JR0Y
kb:must	g28R
kb:not	mN7D
kb:notice	g."P
kb:offer	:-aL
kb:owed	=c)P
kb:paid	;b<K
kb:pay	3~1"
kb:period	^KT@
kb:permit	P2ZN
kb:please	Qm2?
kb:premium	8cFI
kb:price	"JKr
kb:received	JZ9S
kb:refund	FM4a
kb:renew	dF#_
kb:rent	c/b<
kb:send	L:Ab
kb:starts	2/dO
kb:subscri	I?aJ
kb:tell	s69I
kb:thanks	M?.o
kb:trial	88i=
kb:unless	{R/.
kb:valid	57iI
kb:visit	?WTN
kb:want	uC>4
kb:we	_A?T
kb:week	I<aR
kb:within	5g7W
kb:year	aQK@
kbb:after by	@HMb
kbb:after ends	BIGd
kbb:after goeson	<JEh
kbb:after lateby	2U8j
kbb:after renew	<UC^
kbb:after we	KEIa
kbb:after you	0TTS
kbb:already renew	aMAK
kbb:already you	M:Ca
kbb:amount money	@_VA
kbb:amount within	DiE9
kbb:apply you	9UYN
kbb:before ends	"E2~
kbb:before not	^I>H
kbb:before period	PK8_
kbb:before you	*>Mp
kbb:bill pay	KpK/
kbb:bill tell	a<KO
kbb:bill within	?XBS
kbb:bill you	<Y=R
kbb:by already	OD>Z
kbb:by if	@aDP
kbb:by notice	eJ>A
kbb:by renew	UJ@W
kbb:by we	7:V[
kbb:by you	I96h
kbb:can by	JDIb
kbb:can cut	E?Dj
kbb:can from	AMMa
kbb:can not	;AIj
kbb:can tell	T=FR
kbb:can we	?EEg
kbb:can within	G/Gs
kbb:can you	S17f
kbb:cancel can	fLH<
kbb:cancel contract	5J8s
kbb:cancel lateby	aI=G
kbb:cancel must	gFH=
kbb:cancel notice	DD:e
kbb:cancel renew	ALBc
kbb:cancel tell	kZE0
kbb:cancel you	XQ>K
kbb:contract by	Z?;Q
kbb:contract if	Z?EQ
kbb:contract renew	AM5j
kbb:contract you	@8=l
kbb:cut can	ELDc
kbb:dated you	:8VW
kbb:debit money	GRb>
kbb:debit we	HE@i
kbb:deliver within	U;IX
kbb:ends contract	NA5a
kbb:ends if	[I9O
kbb:ends renew	CLDb
kbb:ends tell	R[?J
kbb:ends we	EBKa
kbb:ends you	F/UZ
kbb:from contract	BL=e
kbb:from ends	OI?a
kbb:from you	bL6G
kbb:goeson before	WJ7a
kbb:goeson by	UG<V
kbb:goeson if	iKY5
kbb:goeson period	]K@K
kbb:goeson you	aG>E
kbb:if bill	7Q<^
kbb:if by	B]?I
kbb:if cancel	:CBh
kbb:if contract	RW^=
kbb:if goeson	aHRB
kbb:if not	kPH7
kbb:if renew	qE2B
kbb:if rent	XH[?
kbb:if tell	@<V_
kbb:if want	IB?^
kbb:if we	Q^;H
kbb:if you	b0:X
kbb:insurance you	>IbI
kbb:itself if	bON?
kbb:itself period	aK8K
kbb:itself renew	[V1K
kbb:itself unless	dON<
kbb:lateby before	2LAq
kbb:lateby you	S5WK
kbb:leave you	LI>[
kbb:money rent	V:Ja
kbb:money send	N?Mb
kbb:money within	JqH.
kbb:money you	:IfA
kbb:month you	<I@h
kbb:must by	>=Gn
kbb:must tell	k9>>
kbb:must we	X@=S
kbb:new rent	8G<p
kbb:new we	JD>]
kbb:new you	@J=j
kbb:not before	.D?x
kbb:not can	P9>[
kbb:not cancel	m;:F
kbb:not if	Q4aE
kbb:not lateby	b;=M
kbb:not new	BKAf
kbb:not paid	EbJB
kbb:not pay	9nD:
kbb:not received	@M@]
kbb:not refund	E>Mf
kbb:not send	8;Kp
kbb:not tell	XA5S
kbb:not want	gCC>
kbb:not we	bUB?
kbb:not within	6NEY
kbb:notice rent	aNM>
kbb:owed if	=[KL
kbb:owed you	HQ>U
kbb:paid within	MgN9
kbb:pay bill	HaBC
kbb:pay by	Dd>A
kbb:pay can	GDLb
kbb:pay lateby	?ND[
kbb:pay we	?[GK
kbb:pay within	B{?,
kbb:pay you	;o9:
kbb:period if	aI?D
kbb:period not	aNK@
kbb:period unless	hKI;
kbb:permit ends	SKb<
kbb:please pay	LlK3
kbb:please within	EaEB
kbb:please you	]_E=
kbb:price you	=S6e
kbb:received you	9f=C
kbb:renew before	VL:V
kbb:renew can	'JKw
kbb:renew cancel	aLLB
kbb:renew if	qI>7
kbb:renew itself	WE)^
kbb:renew not	fDF>
kbb:renew period	YH<R
kbb:renew tell	kF>9
kbb:renew unless	wC?+
kbb:renew visit	aMMA
kbb:renew year	]YH?
kbb:rent before	N[j3
kbb:rent by	TF@S
kbb:rent if	bL6J
kbb:rent money	bHHA
kbb:send we	Q>:a
kbb:send within	7.G|
kbb:send you	>6Cn
kbb:subscri not	dHJ?
kbb:tell before	[F9L
kbb:tell by	6FZU
kbb:tell cancel	BW6]
kbb:tell we	R?1^
kbb:tell within	?D=e
kbb:thanks you	MNAa
kbb:unless cancel	iXD2
kbb:unless tell	cJH?
kbb:unless you	rC?0
kbb:valid by	@NJa
kbb:visit you	9>Gl
kbb:want goeson	>JFe
kbb:want not	aFED
kbb:want we	oI=2
kbb:want you	ZX1F
kbb:we after	C@Al
kbb:we amount	A?Dg
kbb:we before	:GPY
kbb:we by	ET@X
kbb:we can	<AIk
kbb:we debit	9R^G
kbb:we from	XJ@P
kbb:we goeson	7I;s
kbb:we if	GDJe
kbb:we must	iAD;
kbb:we new	HaX@
kbb:we not	R=AY
kbb:we pay	DaFD
kbb:we please	eQC;
kbb:we send	LX?M
kbb:we tell	iF??
kbb:we within	2>?l
kbb:we you	5e5X
kbb:within lateby	:Q>Y
kbb:within you	Y;XF
kbb:year goeson	cLI?
kbb:year if	fL@A
kbb:year not	RG@Y
kbb:year tell	gIE;
kbb:year we	N:<a
kbb:year you	C<6j
kbb:you after	O95h
kbb:you already	LB@a
kbb:you amount	JeJ;
kbb:you apply	D;Sa
kbb:you before	G8dF
kbb:you bill	<g?A
kbb:you by	HE=e
kbb:you can	:2:v
kbb:you cancel	hJ4@
kbb:you contract	CDn<
kbb:you cut	<:?o
kbb:you dated	Qa5G
kbb:you debit	>7]P
kbb:you discount	@;6q
kbb:you ends	B3.t
kbb:you form	>Er/
kbb:you from	O<?^
kbb:you goeson	V?NS
kbb:you guarantee	A?Ka
kbb:you if	1UNX
kbb:you instalment	?V>W
kbb:you itself	:?YW
kbb:you leave	b:CG
kbb:you must	Qa4H
kbb:you new	P?-b
kbb:you not	_7;T
kbb:you offer	D?NZ
kbb:you owed	JR5a
kbb:you pay	<LH[
kbb:you period	C=ZR
kbb:you permit	8AQb
kbb:you please	JT?S
kbb:you premium	?Y@P
kbb:you received	A?S^
kbb:you refund	S=E[
kbb:you renew	U:+Y
kbb:you rent	.?Ol
kbb:you send	W6BU
kbb:you starts	>CHe
kbb:you subscri	E<^N
kbb:you tell	H-Ic
kbb:you valid	GKaD
kbb:you visit	>SRP
kbb:you want	q=T.
kbb:you we	V>d?
kbb:you within	7G4h
kbb:you year	]FW@
kf:after	XYT<
kf:already	@YON
kf:amount	?A;l
kf:before	>I^N
kf:bill	F-Uh
kf:by	Q>Ha
kf:can	FJ=c
kf:cancel	K:[P
kf:closed	9&Qj
kf:cut	NeP<
kf:day	10Wb
kf:debit	T2Sa
kf:deliver	]7NM
kf:discount	518{
kf:dunning	JkD>
kf:ends	L<r8
kf:from	1RQa
kf:goeson	VWm*
kf:guarantee	VZ+N
kf:if	,cMQ
kf:insurance	5Y<^
kf:itself	^7n-
kf:lateby	D[a;
kf:leave	7KjE
kf:month	<IOa
kf:must	O]T@
kf:new	U6LV
kf:notice	H3n>
kf:offer	M2+q
kf:owed	Ah=I
kf:paid	E.Kt
kf:pay	?aPI
kf:period	6Ft7
kf:please	>RTO
kf:premium	ab3D
kf:price	BJaM
kf:received	8GW[
kf:renew	N?k<
kf:rent	LCiA
kf:subscri	/KGa
kf:tell	I__<
kf:trial	;LaE
kf:unless	_Qj-
kf:valid	MI,f
kf:visit	W.0n
kf:want	K>XP
kf:week	BGAg
kk: {D} after	JD?g
kk: {D} already	@;2q
kk: {D} by	B?TQ
kk: {D} from you	DR?X
kk: {D} guarantee	KE@e
kk: {D} if	GGBb
kk: {D} not	GC7k
kk: {D} we	AD:j
kk: {D} you	7+dD
kk:after you {D} 	I];L
kk:after {D} 	GA8g
kk:already {D} 	JDEd
kk:bill {D} 	_31M
kk:by renew {D} you cancel	FNGb
kk:by {D} 	@"7~
kk:can within {D} 	KBKb
kk:can you {D} 	<E@j
kk:can {D} 	CGEd
kk:cancel notice {D} 	AHFc
kk:contract renew {D} 	;J8p
kk:contract {D} 	FGbC
kk:ends {D} 	@hb3
kk:goeson before {D} 	IL=e
kk:guarantee {D} 	BA-z
kk:if not {D} 	9JCk
kk:if renew {D} 	UI8W
kk:if renew {D} if not	>M=i
kk:if you {D} 	Y?]?
kk:if {D} 	R-:f
kk:insurance {D} 	B=aD
kk:lateby {D} 	.T]E
kk:must within {D} 	K9Lh
kk:new {D} 	BC=g
kk:not cancel {D} before	mNK3
kk:not {D} 	/6:s
kk:notice {D} 	h74?
kk:owed within {D} 	MALa
kk:owed within {D} bill dated	LaL@
kk:pay within {D} 	G~C"
kk:pay within {D} after bill	NkL3
kk:pay {D} 	@u41
kk:renew itself {D} 	;E:k
kk:renew {D} 	=G6p
kk:renew {D} if not	?MCg
kk:rent {D} 	5ESW
kk:tell within {D} 	9(@{
kk:tell {D} 	5C=o
kk:we after {D} 	IDHd
kk:we by {D} 	H@Je
kk:we tell {D} 	rFA/
kk:we within {D} 	A2Gk
kk:we within {D} bill dated	J:Mf
kk:we you {D} 	=;=r
kk:we {D} 	3<UW
kk:within {D} 	CB?e
kk:you contract {D} 	GKf:
kk:you goeson {D} 	JIaB
kk:you guarantee {D} 	LJ?c
kk:you lateby {D} 	U=:T
kk:you not {D} 	6G?m
kk:you owed {D} 	DC>k
kk:you subscri {D} 	GKe:
kk:you {D} 	cJJE
kk:you {D} you	@=6q
km:	F=Id
km:after	:XDV
km:after bill	JoK0
km:after ends	I3Jn
km:after you	B>[P
km:before	u7/H
km:before already	gLK9
km:before cancel	fNM:
km:before ends	~F;"
km:before ends cancel	_NK?
km:before ends you	gML:
km:before if	aI>C
km:before period	bML>
km:before tell	eB7B
km:before you	W88U
km:before you dated	BEJb
km:before you ends	oIF0
km:bill	8G?a
km:by	,Xq1
km:can	>>9k
km:cancel	S57Z
km:closed	7<eH
km:cut	@8Do
km:dated	SpL,
km:debit	@[GL
km:deliver	47>r
km:discount	D0Cu
km:ends	Q<o4
km:from	0c:S
km:from received	JaDA
km:from you	7M6a
km:goeson	'>YX
km:guarantee	@93w
km:if	<A^S
km:if not	,HVa
km:if not before	@NDe
km:if not lateby	CNFc
km:if renew	SIp,
km:if renew itself	KLd;
km:instalment	ADe>
km:insurance	>GRU
km:itself	*8aT
km:itself renew	:CbF
km:lateby	S<LT
km:leave	02T^
km:money	:5aV
km:month	2@=r
km:must	H6[X
km:new	5=3x
km:not	9Y>[
km:not cancel	CC=e
km:not pay	Ab<D
km:not tell	<IEf
km:not you	FbAC
km:notice	a;0R
km:notice before	=IJe
km:notice tell	>EDf
km:notice you	dKI=
km:owed	3T0a
km:pay	/t57
km:permit	BFaF
km:premium	AA>k
km:price	<A1x
km:price money	DHCg
km:received	C]Y@
km:renew	)=]Q
km:rent	6>L_
km:send	5A6m
km:starts	CY^?
km:subscri	BFCd
km:tell	iP0B
km:tell we	ACEd
km:tell you	?QWM
km:trial	7?_K
km:unless	9A)x
km:unless cancel	3J5r
km:unless cancel before	=M?h
km:unless tell	=K@i
km:visit	DGFe
km:want	dH?>
km:we	G;'t
km:we you	=ISV
km:within	6=<q
km:year	/PRW
km:you bill	Df=A
km:you cancel	@?Cp
km:you ends	P>WM
km:you insurance	@?;m
km:you tell	F>Di
km:you we	Q?6]
kn:	K,V[
kn:after	?K3g
kn:after lateby	4WAa
kn:after you	D[1U
kn:already	F3,p
kn:already you	<?Gk
kn:amount	FHGa
kn:amount within	EsE.
kn:apply	B2Dm
kn:before	A3XU
kn:before you	<M]T
kn:bill	TR#S
kn:bill pay within	LnL1
kn:by	4S/j
kn:by already	DIBb
kn:by renew	:L@n
kn:by you	DJ?c
kn:can	F73k
kn:can by	JDIb
kn:can within	I1Gr
kn:can you	VB;V
kn:can you by	ECLe
kn:can you within	I>Le
kn:cancel	s8.=
kn:cancel lateby	eKC>
kn:cancel must	iFL<
kn:cancel notice	NH@Y
kn:cancel tell	gKH:
kn:closed	JGIa
kn:contract	68~"
kn:contract if renew	5L8q
kn:contract renew	5I5v
kn:contract renew itself	BOKb
kn:cut	S>@[
kn:day	A?Eh
kn:debit	1:V[
kn:deliver	V4<g
kn:discount	In@5
kn:ends	;XcB
kn:ends by renew	BMDe
kn:ends if renew	ALEc
kn:form	M<g=
kn:free	?=PX
kn:from	0NL]
kn:from you	hFA<
kn:goeson	%;>{
kn:goeson before	BL9k
kn:guarantee	<:"~
kn:if	9NAb
kn:if cancel	:CBh
kn:if goeson	;K7o
kn:if not	JP=X
kn:if not cancel	bOL=
kn:if not lateby	Z?GR
kn:if not within	:DHc
kn:if renew	<F%w
kn:if tell	6GIm
kn:if you	i-W:
kn:instalment	><6p
kn:insurance	U7d>
kn:itself	(A/~
kn:itself period	EM:h
kn:itself renew	4I@n
kn:lateby you	C;cD
kn:leave	W<ES
kn:money	A&9z
kn:money within	KoI1
kn:month	EG@h
kn:must	aC5L
kn:must tell	iML6
kn:must we	aIFF
kn:new	Ha>K
kn:not	a:"[
kn:not cancel	lDS5
kn:not lateby	j<@C
kn:not we	fHJ?
kn:not within	6NEY
kn:not you	G];L
kn:notice	c,"N
kn:notice rent	aNM>
kn:offer	B>bD
kn:owed	GX+[
kn:paid within	MgN9
kn:pay	7w:2
kn:pay amount within	MfL9
kn:pay by	E^=G
kn:pay lateby	?ND[
kn:pay within	Cs?3
kn:period	/FSa
kn:permit	eGEB
kn:please	RT:O
kn:please pay within	LiK6
kn:please within	EaEB
kn:premium	@4Ih
kn:premium money	NJCb
kn:price	=AXQ
kn:received	15Ko
kn:refund	a9@[
kn:renew	+B"~
kn:renew by	=JBg
kn:renew if not	eNM;
kn:renew itself	0E4v
kn:renew itself period	EM:h
kn:renew period	;K<j
kn:renew tell	jLL5
kn:renew unless	bNI>
kn:renew visit	aMMA
kn:rent	B3gH
kn:send	M99a
kn:send within	</Hz
kn:starts	8AfD
kn:subscri	A-r:
kn:tell	m0+H
kn:tell not	fHK>
kn:tell we	UA@P
kn:tell we within	40Gx
kn:tell within	@E=d
kn:tell you	]TX:
kn:trial	@Aj7
kn:unless	X<?U
kn:unless cancel	iMG8
kn:unless tell	_NN@
kn:valid	/8m<
kn:visit	YI]?
kn:want	g83C
kn:we	W.6a
kn:we after	FABk
kn:we by	>UCV
kn:we goeson	IK>g
kn:we please	aGH@
kn:we tell	k?=9
kn:we tell you	6YCU
kn:we within	2A?j
kn:we you	"Y/g
kn:we you lateby	RZ9J
kn:within	2d6a
kn:within lateby	;R>X
kn:year	35]P
kn:you already	3DCs
kn:you amount within	LcK;
kn:you before	I@i=
kn:you by	>:Fr
kn:you can	BFAc
kn:you contract	MAl6
kn:you form	CGk5
kn:you goeson	?DUR
kn:you guarantee	GF7l
kn:you if	?ZWF
kn:you lateby	OX.Q
kn:you not	X@;S
kn:you owed	@;:s
kn:you period	?B^K
kn:you received	7?Ua
kn:you renew	W?1V
kn:you rent	;GS^
kn:you subscri	CGo0
kn:you tell	J83a
kn:you want	^?:H
kn:you we	R7WK
kn:you we tell	aKFB
kn:you within	=D;f
kp:after	N<Ga
kp:already	DLaJ
kp:amount	6g9J
kp:apply	(?Lq
kp:before	"Q=v
kp:bill	Eb>O
kp:can	26<~
kp:cancel	;A'{
kp:confirm	dCY:
kp:contract	a<]A
kp:cut	+EBq
kp:dated	2iLC
kp:day	48]^
kp:deliver	/IFh
kp:discount	8;S_
kp:dunning	V+9e
kp:ends	X>=Y
kp:form	W2>^
kp:free	EYa@
kp:from	,ITa
kp:goeson	m6:H
kp:guarantee	=8Oe
kp:if	TK6]
kp:instalment	@V8[
kp:insurance	kP8B
kp:itself	nC(F
kp:lateby	>;=m
kp:leave	P0PU
kp:money	9aNJ
kp:must	A>1r
kp:new	^;;Y
kp:not	NS>X
kp:notice	%4@~
kp:offer	:6Sa
kp:owed	4t6E
kp:pay	6cAS
kp:period	aNM?
kp:permit	MX;S
kp:please	GH2h
kp:price	3HJf
kp:refund	-BDl
kp:renew	R?>]
kp:rent	M=IZ
kp:send	TT?K
kp:starts	P[e2
kp:subscri	X<QN
kp:tell	9QEb
kp:thanks	2CPa
kp:trial	G5m8
kp:unless	BO?_
kp:valid	Z2JM
kp:visit	gJ(H
kp:want	4K6r
kp:week	JL,k
kp:within	.WHa
last	ZQq%
n:#	CT>T
n:%	>MRR
n:.	Na1N
n:;	/SFf
n:a	2]RP
n:aan	YI=a
n:about	>@=o
n:account	TD9a
n:after	=X-X
n:again	J:Bl
n:agreement	EIj8
n:al	LN4[
n:alle	9=2v
n:almeno	]?;L
n:alor	>5cD
n:als	U79]
n:altri	1U+g
n:an	_EW>
n:and	)[WT
n:annuo	II6h
n:another	AJ2r
n:antelación	fC@>
n:any	BJFc
n:aprè	?7;p
n:are	BL5f
n:at	Z<3X
n:au	XQ8N
n:auf	>Mh;
n:automatically	@MJa
n:automatisch	GL9f
n:automática	AMFc
n:avisa	>MMb
n:aviso	_<AH
n:back	G@Cg
n:bail	DLc@
n:baja	X?7P
n:be	3N?e
n:bedrag	LdK:
n:been	CE6l
n:bei	BL=e
n:bent	HD>g
n:bij	A>@l
n:bill	?IGc
n:binnen	0a/U
n:bis	V@6a
n:bitte	BW=W
n:blijft	?C8o
n:blijven	DAAk
n:by	R<;^
n:cada	:>Ei
n:can	HJDa
n:cancel	aMEB
n:carencia	HF<e
n:cette	LcL<
n:che	?ZNK
n:ci	RX=I
n:client	JY@S
n:comptez	F@@i
n:con	d/IH
n:conclu	CJi7
n:congé	]H@G
n:conservé	EDBi
n:contrario	fML:
n:contrat	<CaH
n:contrato	8DTY
n:contratto	<Ci>
n:d	IP6^
n:da	CO,h
n:daarna	7Z4Z
n:dan	^M%S
n:danach	5>.u
n:dann	Ha;N
n:dans	=X7U
n:dat	SP5R
n:del	Z;f8
n:demande	UE;Q
n:den	=KCd
n:dentro	6U4X
n:deposito	HH@e
n:depui	?:3t
n:des	CG>g
n:despué	CA>h
n:deux	S=<a
n:deve	cMM=
n:dice	VH<X
n:disdetta	o985
n:dispone	Em>4
n:donné	aA@P
n:door	:E7r
n:dopo	?48y
n:du	<T6[
n:dura	<:eC
n:duración	?Bt,
n:durante	>?9q
n:durata	2:p6
n:durée	.8o9
n:duurt	=Ck7
n:délai	MW6P
n:e	X[N@
n:een	_.LO
n:eerste	A@YK
n:eine	N]Z<
n:einhaltung	gGK9
n:either	aMMA
n:el	CJ7d
n:elke	D?;p
n:en	/T"l
n:entro	3a/T
n:er	X8MU
n:es	J<cC
n:est	W#YN
n:et	BS7a
n:etwa	>HEc
n:euro	F@Qa
n:every	BF9n
n:extend	;I?k
n:factura	:aKD
n:factuur	M:Kg
n:fall	^>BN
n:first	HG?d
n:for	1;Uf
n:frist	ZL1N
n:from	hJC:
n:further	1a3V
n:für	L1[P
n:garanti	LGAd
n:garantie	HD;h
n:garantía	IJBc
n:garanzia	HI@g
n:get	>HGg
n:gilt	a>Y@
n:give	K8>a
n:giving	>KLa
n:graag	Q?CX
n:ha	9CXS
n:has	aBCP
n:have	I=>h
n:heeft	9fY8
n:höchsten	>EBj
n:i	1U,d
n:ihre	ABFh
n:il	ZOS@
n:impayé	?[IL
n:in	=@"x
n:innerhalb	6N=[
n:innert	De@@
n:is	8JVW
n:ist	9ePA
n:it's	^D7H
n:jeweil	%DRe
n:jusqu'à	>GLd
n:kan	@D@f
n:kann	O@GY
n:klachten	L<Kf
n:komt	BE=k
n:krijgt	2H9q
n:kunt	G=Gi
n:können	LALc
n:kündigungsfrist	b@5D
n:laat	H<Db
n:last	<>1v
n:laufzeit	S8b<
n:least	a==I
n:les	*X8]
n:less	jKK7
n:like	3GaK
n:lo	dS<>
n:loopt	<FaK
n:looptijd	CHo1
n:los	6])W
n:länger	:DGh
n:läuft	1FfB
n:maar	jJ_.
n:mail	a<;H
n:massimo	D@Ah
n:may	:KMh
n:me	i@B;
n:melden	DAHd
n:meno	aMJA
n:met	E9Eb
n:mindesten	GADd
n:minimum	>BaE
n:minsten	U>9W
n:mit	U4-Z
n:moin	M:5b
n:moment	@LKa
n:momento	6JIi
n:more	D@Cj
n:muss	dFDA
n:must	K9?b
n:más	856y
n:máximo	@CAj
n:mínimo	ZCa<
n:na	C:UX
n:nach	:W:V
n:net	Bj2;
n:nicht	hI=C
n:no	a83N
n:noch	?=4n
n:nog	1c,P
n:non	FY4V
n:not	Y]A@
n:notice	e=9C
n:nous	_K<G
n:nuevo	GKEc
n:nur	<?aN
n:o	bFGD
n:oder	AfCG
n:of	E;_Q
n:ogni	9F1v
n:om	AS5c
n:on	,>'~
n:once	JAGb
n:ons	Y>_=
n:ook	BE@g
n:op	<>Va
n:opzeggen	fB?>
n:opzegtermijn	I:8_
n:otro	*C8}
n:ou	@9Aj
n:over	DB1s
n:overeenkomst	=KaG
n:pagamento	EhA8
n:paid	IdCB
n:par	Y-8d
n:para	P=3f
n:parviendra	D@Jf
n:pas	QD?W
n:pasado	H@Je
n:payable	ItF+
n:pec	mGB6
n:pendant	=9Ej
n:per	N+RU
n:periodo	<DUQ
n:più	9U0f
n:plazo	4Ej?
n:please	VjH0
n:plus	Q56b
n:poi	4JDm
n:por	02Ve
n:pour	99YY
n:preaviso	aCCB
n:preavviso	OC8[
n:primero	GBAf
n:prorroga	HL<c
n:prorrogado	EMDc
n:préavi	o9);
n:prévenir	4FCm
n:périod	=JOa
n:que	_.3Q
n:queda	<EAj
n:raccomandata	eKK<
n:rate	VC@V
n:reclami	KBFe
n:reconduction	@FEa
n:reconduit	KK:e
n:renew	?I8o
n:renouvelé	ZL?R
n:renovado	@NDd
n:rent	CJAg
n:renueva	@K:i
n:repart	@J6m
n:report	B?Kf
n:resta	EG=k
n:rinnova	:L;l
n:rinnovo	SJ>Z
n:rispondiamo	KFGa
n:roll	<L4o
n:régler	GgK9
n:résiliation	hKB9
n:sagt	bLJ=
n:salvo	jLL6
n:sans	?SKW
n:sauf	aECF
n:schriftelijk	e6FK
n:se	.FLi
n:seit	FAAh
n:sera	8>5u
n:si	<5Lf
n:sich	7H4w
n:sie	YE0S
n:sigue	DJ9i
n:sind	=X2V
n:solito	ECFf
n:somme	LaK@
n:sont	=XBR
n:sous	=R=Z
n:stilzwijgend	8K6q
n:su	7BXW
n:successive	>J7k
n:take	B:Aq
n:te	Nd6D
n:telken	.E,~
n:term	-Nm:
n:termijn	d>TB
n:terminat	aMM?
n:termine	M]3J
n:than	K=<c
n:the	V-Ca
n:then	TG2d
n:tiene	:7>q
n:time	:HDi
n:to	DT/a
n:tot	K9;h
n:tous	LAEd
n:tout	<BCk
n:trascorsi	D5Aq
n:tu	UCe:
n:tácitamente	FN;g
n:u	GdJC
n:uiterlijk	^D?H
n:um	3I=p
n:un	^VI@
n:una	W1UM
n:und	[[3F
n:unles	tHJ)
n:unpaid	JD>g
n:uns	k;C?
n:us	[@?S
n:uw	<@Jd
n:va	SI0a
n:vale	37[L
n:vanno	C>?m
n:vast	@FaE
n:vengono	HBBf
n:verlängert	7K<q
n:verlängerung	@IDa
n:vertrag	9BdD
n:vez	B9Dn
n:vincolo	?HNY
n:voor	A9[N
n:vos	C@Ff
n:votre	48R[
n:we	d28F
n:weer	:D2t
n:weitere	?HDe
n:wer	eDBE
n:werden	F3Ig
n:which	8HXQ
n:wie	<=7r
n:wieder	IB<d
n:wij	?6?j
n:will	6GBn
n:wir	I(:i
n:wird	R.Z]
n:with	<CQc
n:within	:X<X
n:worden	DD=i
n:wordt	5RaK
n:writ	k>H;
n:wurde	7FbF
n:ya	9H>j
n:you	O%]W
n:your	a-a@
n:zijn	V_@B
n:zit	CG>k
n:{x}	A;YU
n:¤	:Q"p
n:à	BfAH
n:è	/3Rg
n:écrit	bDLE
p:!	04Ya
p:%	+IHd
p:.	HFGd
p::	OQ;X
p:;	.C3}
p:?	b"4_
p:a	J5[W
p:ab	GN>c
p:ablauf	GG9b
p:abonnement	8IaM
p:about	X=_?
p:accident	EH>g
p:account	D?O^
p:advance	E?Cg
p:af	M>?b
p:afschrijv	K=Lf
p:after	C9Hf
p:alla	G8>i
p:alle	U=LR
p:almeno	H>Gf
p:als	:XTL
p:also	HDCa
p:altro	XH?M
p:amount	K=_H
p:an	34Jo
p:anche	;Q<f
p:anno	cHB@
p:annual	AHKc
p:année	cZ;>
p:another	cEI@
p:ante	>/=v
p:antelación	<FGi
p:anual	C[=R
p:anualidad	8CHl
p:any	5K;i
p:app	Y?:X
p:apply	BKFe
p:aprè	NL@X
p:arrive	Q?6b
p:art	P/Hf
p:artikel	L6Sb
p:ascensor	XY4W
p:assicurazione	MA:i
p:au	LN4^
p:auch	9=Gl
p:auf	?'_[
p:auszug	LSb<
p:auto	[Y;B
p:automatico	d79K
p:aux	N[a<
p:avant	;F7l
p:avanti	jLM5
p:avec	:aSD
p:avez	E?Bh
p:avis	=>R^
p:año	a:8U
p:b	G?Q[
p:back	<@^J
p:bail	HG>^
p:baja	7EBm
p:balance	C2WY
p:banco	MC<d
p:bank	?FHf
p:barca	Oa^<
p:basta	<HVS
p:be	/DRd
p:before	-@6~
p:beginn	CFh:
p:beginnt	]JW?
p:bei	'P8n
p:beide	L<If
p:beitrag	eOE;
p:bent	G?Hb
p:bescheid	?F>j
p:betaalt	@T>W
p:betal	_a8<
p:betalen	9P=[
p:bien	E>Gf
p:bij	).[_
p:bitte	?O4b
p:bleibt	hQD8
p:blijven	Ta_8
p:bonjour	Z4f3
p:brauchen	5BGm
p:brief	G@SY
p:buiten	ACfH
p:by	O9VS
p:c	Y8QM
p:caldaia	NE:]
p:call	>OZM
p:can	=?Jf
p:can't	JLGa
p:canone	ACBk
p:capital	C<aE
p:card	8EaF
p:carga	<>aF
p:cargo	][8D
p:carta	Q;Dd
p:carte	WSc7
p:cas	DCEh
p:casa	:A>n
p:ce	;GFd
p:cette	<4=s
p:chaque	S?JY
p:charg	9HWS
p:charge	FIDc
p:che	[/RM
p:chf	KiG<
p:chi	S8>]
p:claim	@9Jl
p:cliente	f34I
p:clos	WJ>Y
p:como	N:H^
p:compte	707~
p:compter	Ea8H
p:comune	:BgE
p:con	P7KZ
p:conclu	TJ:Y
p:condizioni	QD;a
p:contract	D<jD
p:contrat	e1=H
p:contrato	U:UL
p:contratto	U4MQ
p:correo	U]<D
p:corte	HA@i
p:courrier	;FOb
p:court	YK=N
p:cover	LHCb
p:cuenta	GK;d
p:cuota	]D8L
p:customer	QA4e
p:d	I;WS
p:d'année	gJJ9
p:da	_O-K
p:daarna	a>2S
p:dag	?A;m
p:dal	=BdI
p:dalla	R>Be
p:dalle	OR=Z
p:dan	IJ)b
p:danach	eGI>
p:dann	[9<N
p:dans	@TUL
p:das	>CaN
p:dat	eP<G
p:date	=n+@
p:day	9@Bi
p:days	CDBc
p:dear	IDeA
p:debit	9JKi
p:dei	G:Ra
p:del	NZ#W
p:dem	;76v
p:demeure	?aCK
p:den	c?SE
p:derzeit	hIK9
p:des	3:Wd
p:descuento	=@XV
p:desde	CS&b
p:despué	1[9]
p:deux	a<TH
p:deve	NH6b
p:deze	OS4V
p:di	?ISW
p:die	Va8I
p:dies	?TAU
p:direct	9HIk
p:dit	UE:^
p:do	FU6X
p:doen	Ra>E
p:does	AMCe
p:doet	E@Bk
p:domain	QaGA
p:don't	X_<B
p:dont	M?;h
p:door	a?KI
p:dopo	I3+k
p:dos	Ed:I
p:due	2a<S
p:dura	aU?B
p:durata	J?aM
p:dus	8ZXR
p:duurt	;EXX
p:délai	@]4O
p:día	C9YU
p:een	IB9f
p:eens	5:aY
p:eerder	2Z8_
p:eerste	I;<j
p:efecto	9E[Z
p:ein	C?,q
p:einddatum	;>>j
p:einen	C7@n
p:einer	>;Am
p:elle	^8MN
p:ende	J2YV
p:ends	<IEi
p:entro	1)Fv
p:equipo	R9KX
p:er	MdS<
p:era	F<Aj
p:erstellt	EDBe
p:es	4ZC^
p:escrito	EJHb
p:essere	E@Cn
p:est	O@RS
p:está	a7=L
p:euro	Tdc/
p:every	JAIa
p:example	CY9Z
p:expir	GE?b
p:facture	<YAS
p:facturé	Q>IZ
p:factuur	]W@C
p:faire	[:KL
p:fatta	@@Ha
p:fattura	FW@Q
p:fecha	2/aV
p:fee	<N;_
p:fest	cUK=
p:fin	W9=W
p:finisce	^Ja;
p:first	KC@^
p:fixed	9@?j
p:fois	L8bD
p:formule	[G6T
p:fr	B__6
p:frau	87]O
p:free	G@aL
p:frist	=9V]
p:full	@CTY
p:fällig	SB>Z
p:für	Q^/J
p:gaan	YL?Q
p:garage	XI_;
p:garantie	@><l
p:garantía	E8Dl
p:gas	:B<k
p:gegen	@7@p
p:geht	?a;Y
p:geld	PH<b
p:gentile	WA?a
p:genügt	GDHb
p:geschlossen	QI9_
p:gezahlt	DCHe
p:give	<GHk
p:già	Z@1]
p:gli	>:@r
p:go	<?Q^
p:goed	D<J_
p:goes	U=_?
p:good	OI:c
p:gracia	X=KP
p:grati	@>SS
p:h	1FGs
p:ha	lR-<
p:haben	>5aT
p:hace	Vd6=
p:hallo	D<Ah
p:has	]N2I
p:hasta	Y&,f
p:hat	@>aO
p:have	Bb@K
p:hay	H=Da
p:hebt	>@ZO
p:heeft	8Rh=
p:hello	C=Ea
p:het	IL.h
p:hola	@CRU
p:hora	<BEk
p:huur	EG?a
p:hábil	JBFb
p:i	8UUR
p:i'm	>X1^
p:ich	XB;W
p:if	[K.O
p:ihnen	OM8W
p:ihr	[0aA
p:ihre	bWL>
p:im	a2AN
p:in	R>KX
p:inachtnem	9MFj
p:includ	9FGk
p:indeterminato	AIKa
p:información	G>Na
p:innerhalb	8]<R
p:instruction	LC>_
p:insurance	V@IW
p:interest	>TDY
p:is	9FCh
p:ist	QB:^
p:it	=VPS
p:iva	NgD8
p:ja	AD4n
p:jaar	YO7R
p:jahr	aaD7
p:janvier	P9aH
p:jeden	EC>j
p:jeweil	laJ.
p:jullie	aJ?M
p:jusqu'au	L<E]
p:jährlich	fIW6
p:kan	F5La
p:kann	GA?f
p:karte	@C:j
p:keep	aG5I
p:keer	HcL>
p:kein	aJJB
p:keine	R>;W
p:kleine	L^3P
p:know	_E8G
p:kosten	KM9[
p:krijgt	YR=S
p:kunt	7S5d
p:l'abbonamento	bICA
p:l'anno	YD>Z
p:l'avance	GFBe
p:laat	F[=N
p:lang	FD8l
p:las	T?6]
p:later	?87u
p:laufende	5BaG
p:laufzeit	G@dF
p:lease	cHZ9
p:least	DJBf
p:legal	GG;h
p:lei	^F:K
p:let	aD>C
p:letra	CFJa
p:letter	@cT?
p:lettre	F>Ck
p:lid	aZI;
p:like	0@Im
p:list	SA;Z
p:lo	Gd,O
p:local	H8R]
p:loopt	T;2V
p:los	9'Dv
p:läuft	W8;T
p:ma	B=(w
p:maand	T[3N
p:maar	9]9U
p:mag	5?_O
p:mail	B<VU
p:mancanza	;8?q
p:mando	RW=O
p:mantenimiento	aLJB
p:mañana	<CIk
p:me	e9+F
p:meer	K-Lc
p:melden	UX<I
p:mensual	PaBB
p:merci	[@KM
p:mes	SaW7
p:mese	Y@IO
p:met	G)_S
p:meter	DbNA
p:mindestlaufzeit	[=FM
p:minimum	<FJj
p:mise	8ZVG
p:mit	9=;r
p:modem	aH<E
p:moet	GD?h
p:mogen	6H@n
p:moin	E9Al
p:mois	:FQ_
p:moment	5VB_
p:mon	IIGa
p:month	U7MO
p:more	E@UX
p:muss	EI>h
p:must	<D@n
p:muy	>>XV
p:más	haI7
p:möchte	=MKe
p:müssen	E;;k
p:n'avez	N@Da
p:na	FAHa
p:naar	M[^@
p:nach	LZ:O
p:nada	f><C
p:natural	AZ7R
p:nel	FG<g
p:neu	cTB;
p:new	B,Lm
p:next	K@G^
p:nicht	KC)d
p:niet	YY)K
p:nieuwe	e[H6
p:niks	cIW8
p:noch	5IaM
p:nog	1_XG
p:noi	];EJ
p:non	I-L]
p:nos	GE8b
p:nosotro	Z@VF
p:nostro	CB:l
p:not	,HIl
p:nota	2TJY
p:notice	:ECq
p:nu	lH<?
p:nulla	@J=f
p:number	?DBk
p:numero	<C^M
p:nur	V]=G
p:o	%VPU
p:oder	V@?T
p:off	+S^M
p:offerta	7KFj
p:oficina	X_=A
p:ogni	CCFe
p:ohne	]<=T
p:oltre	>]<M
p:once	C@O^
p:only	=B7p
p:ons	N:VO
p:ont	aL[<
p:onze	Ga_>
p:ook	ZL9P
p:op	N?E]
p:opzeggen	8G5t
p:opzegtermijn	>A4p
p:or	LU5V
p:otro	p;88
p:our	DS6a
p:out	bOR<
p:over	aa?D
p:overeenkomst	]J0S
p:p	W:<a
p:pagamento	@?Fk
p:pago	@aHK
p:paid	=<]N
p:paiement	K>He
p:para	Q9FX
p:partir	B@^K
p:pas	NaLC
p:pass	:EEg
p:passe	K?RY
p:passé	;FKg
p:pay	7=Ta
p:payer	PaP@
p:payment	=U>W
p:pec	IDFd
p:per	K?Ca
p:period	K<9f
p:petit	JJh7
p:peut	AGDe
p:piano	=GaS
p:pièc	XA@]
p:più	7JUY
p:place	Q@OR
p:plan	Y9YD
p:plazo	W3<]
p:please	>FCk
p:plus	Q5TT
p:poi	lXE2
p:police	aHBG
p:policy	>B>o
p:polizza	J=]M
p:por	jTA:
p:posto	XVW>
p:preaviso	2BUa
p:preavviso	C>Gi
p:preisgarantie	?EUV
p:premium	ISa?
p:presente	OS4[
p:prezzo	=IU^
p:pric	EFLa
p:price	@HJf
p:prima	/HV_
p:prime	;PUR
p:primera	HDEc
p:print	EIFa
p:prix	E@WX
p:prorroga	fB@@
p:prélèvement	X=TK
p:próximo	BX=V
p:puede	@6>p
p:put	DG=k
p:può	89YW
p:période	VA@S
p:póliza	YE:Q
p:quando	:C]S
p:queda	<TIV
p:quello	cDED
p:qui	8aUE
p:quindi	aCMD
p:r	?FJb
p:rappel	EcP>
p:rata	D]@K
p:rate	N;RX
p:read	DHFb
p:recesso	ACMf
p:recibo	OU:S
p:recommandée	GKDa
p:reconduction	9>Ao
p:regola	EF@h
p:reken	aH>G
p:remplacement	FBBe
p:renew	;B<q
p:rent	NA>^
p:resta	AO:e
p:reste	-a>Z
p:retard	M;Lf
p:return	Z@AQ
p:rien	OV8U
p:ring	ILFa
p:rinnova	fE@?
p:rinnovo	W>6V
p:rinuncia	EEHc
p:réception	EaOC
p:réclamation	BJHc
p:s	R=8c
p:sa	Ea@G
p:sale	@UYH
p:salvo	E<Jl
p:samedi	X@BT
p:sans	:2Qj
p:sarà	=>>k
p:sauf	LC@b
p:scade	TH:S
p:scadenza	IB@b
p:schade	T:TN
p:schreiben	DCBf
p:schriftelijk	XG?S
p:schrijven	?EGb
p:se	UG?W
p:season	MM;g
p:sein	DJAg
p:sera	Q5QR
p:serve	AE?i
p:service	B?_H
p:servicio	Ma@I
p:should	DB?i
p:sich	i[?7
p:sie	7#Ey
p:siempre	W?MN
p:sigue	^5PM
p:siguiente	_7a9
p:sin	H83h
p:sind	HZb=
p:siniestro	[8CW
p:so	Za@<
p:sola	fNS9
p:solde	H<Kg
p:solo	FTa@
p:son	L<Ii
p:sono	XfT5
p:sonst	>JST
p:sont	T2<g
p:sous	BHBh
p:spese	5hM?
p:spätesten	D;Gk
p:stand	HCc?
p:still	@ETX
p:stopt	?BIh
p:sua	4G;o
p:sur	EG<d
p:t	AQ0f
p:tard	=6Ir
p:tarde	E@Cj
p:tarif	9CRb
p:tarifa	9CLc
p:tarjeta	KXa<
p:team	7<@p
p:tecnico	EICa
p:tegen	E<aO
p:tempo	6CGm
p:ten	HGDc
p:tenant	JK<g
p:term	8aRE
p:termijn	8KCm
p:termine	a=EP
p:than	396}
p:that	59Mh
p:then	bP@B
p:they	]B:G
p:thirty	CKMa
p:this	O9DY
p:through	GaCE
p:ti	ZV;Q
p:tiene	PCAa
p:todo	>VEU
p:tot	KY>T
p:total	Ht+5
p:totale	DV=S
p:toute	?K<j
p:transferencia	>a9O
p:tu	[4a;
p:tácitamente	XE?Q
p:término	Y=>Z
p:uhr	G3If
p:un	B"5~
p:unbestimmte	M>L_
p:und	UQ)S
p:under	MW=Q
p:une	H?YT
p:unit	O@8b
p:uns	MG2a
p:up	V8]E
p:us	O89X
p:usted	=3:}
p:uur	AU+i
p:uw	C=XW
p:v	>49t
p:va	X<@S
p:van	FQ5d
p:vanaf	>7Fm
p:vanzelf	bIFA
p:vencimiento	T<<a
p:venerdì	a@FH
p:verlengd	VG@R
p:verlängert	mGJ9
p:verzeker	R9Cd
p:vez	K<<f
p:via	S=KR
p:vigente	bE<I
p:virement	Q=Ka
p:visit	SG=Z
p:visite	X>DT
p:vivienda	DHDf
p:vom	Y]O?
p:von	XL^?
p:voor	Pe;H
p:vooraf	GEKb
p:voorwaarden	9?Og
p:vor	;RK[
p:vorher	?<Cl
p:votre	QP_@
p:want	BW>V
p:was	T2@a
p:we	aKIH
p:week	JM2n
p:weer	8GBl
p:weg	V>CZ
p:weiter	S5DX
p:weitere	X>CV
p:werden	=Z:Q
p:werkdagen	E=<l
p:weten	<>Q[
p:what	Ed<B
p:when	@EUa
p:where	DHFb
p:which	_G?J
p:wieder	e7GF
p:wij	Lb6I
p:wil	AG8j
p:will	@8UY
p:wird	aLGC
p:wish	JKFa
p:with	-SPW
p:within	9O<c
p:without	HBCd
p:won't	<DPZ
p:worden	ZZM>
p:wordt	]Y0E
p:work	<=2q
p:writ	KJFb
p:write	5EIn
p:written	ALHe
p:wurde	QC>[
p:x	H;@g
p:y	NX>R
p:ya	A0>l
p:ze	8BDl
p:zelf	7T;a
p:zijn	4S6_
p:zit	;FCj
p:zonder	XgE4
p:zum	D3Ne
p:¤	;aLJ
p:º	^L=R
p:è	bH<G
p:échéance	]A1O
p:été	dWZ4
p:être	B>V[
p:über	AJdB
s:# #	:.Hi
s:# :	OP9]
s:# a	8Qe@
s:# days	EEFf
s:# de	6aaA
s:# die	F>eC
s:# for	JIBa
s:# il	?T=T
s:# in	K@9l
s:# klachten	NDIa
s:# la	4VIa
s:# le	@aW>
s:# les	KaEB
s:# per	HC4q
s:# term	@aEL
s:# your	D5Pa
s:# {x}	<U=X
s:# ¤	@G9b
s:# ⏎	:T9b
s:. #	_B/W
s:. :	>IWP
s:. a	Z]3D
s:. are	>ZGR
s:. art	?:aL
s:. cas	CHKa
s:. caso	V:<d
s:. chi	9E:o
s:. contract	8GUS
s:. contrato	=J[K
s:. contratto	GJj7
s:. dat	IeA?
s:. de	8MKa
s:. die	5@ZX
s:. el	a3=O
s:. en	EAFf
s:. est	;HO^
s:. garantie	MMBa
s:. garanzia	GJ>h
s:. i	A?aK
s:. il	C/_R
s:. in	>S>a
s:. is	?OJa
s:. je	Qc7D
s:. krijgt	:_DO
s:. kunt	>JIe
s:. la	Ea@L
s:. las	JHFa
s:. law	@BEi
s:. le	4I>l
s:. lo	16:{
s:. melden	DCKd
s:. no	WF@Q
s:. non	_aE<
s:. nouvell	JMBa
s:. per	gFG>
s:. reclami	L:Hh
s:. se	^95I
s:. sie	YV@H
s:. sind	@[AN
s:. su	ME=_
s:. term	=IYK
s:. the	a?WC
s:. u	@a:T
s:. vertrag	?HVU
s:. votre	BCj:
s:. vous	O]f0
s:. we	BCAd
s:. wer	QB@a
s:. will	<=Go
s:. you	<CCo
s:. {x}	=E<j
s:. ⏎	YF;T
s:: #	T7F_
s:: .	YI2S
s:: con	;C?m
s:: de	9D^P
s:: entro	@8ZW
s:: sous	KEHa
s:: {x}	?=>m
s:; la	:JBl
s:? het	X1>X
s:a .	>SIV
s:a de	@<Qa
s:a del	;A?k
s:a indeterminato	=MIc
s:a of	K?]I
s:a period	<VIV
s:a prórroga	fJH<
s:a que	fNM:
s:al .	M>HY
s:am .	]G[=
s:and a	HdQ;
s:are for	KI>e
s:au .	??=h
s:au de	@6:o
s:be for	DMGa
s:be in	B<Jk
s:bis .	OE>Z
s:bis kündigungsfrist	]K>J
s:bis ⏎	R@[D
s:by at	eLM8
s:cliente en	JFFc
s:con antelación	nHA3
s:con de	:KGj
s:contract on	DMDe
s:contratto durata	>JHa
s:dans délai	;R>X
s:date {x}	FR?Y
s:date ⏎	Gh99
s:de al	D@Hf
s:de binnen	M>Lc
s:de con	6CU[
s:de en	Q_>E
s:de is	=[AR
s:de part	XE<P
s:de se	B?UU
s:de van	F9eJ
s:de wordt	<U_J
s:de y	0HWe
s:del .	AR;Y
s:del al	]I>N
s:del en	=HHh
s:der ist	C9Sa
s:der und	dBH@
s:des .	@JVX
s:des :	DGBd
s:di in	fB<C
s:di non	AG;j
s:die beträgt	CGg=
s:die von	:EBh
s:dit binnen	OaM?
s:du :	8>Ed
s:du de	@BSX
s:durata il	KMe<
s:een van	aB>P
s:eine von	SV]<
s:el .	%RXU
s:el con	V=[F
s:el de	?ALa
s:el del	bGMC
s:el podrá	>CHi
s:el puede	eNO<
s:el que	?^WI
s:el se	>M]M
s:el y	FD?d
s:el ⏎	D6YQ
s:en #	>[MI
s:en .	<F]M
s:en daarna	DL=c
s:en jusqu'au	CK@b
s:en plazo	:@6n
s:en {x}	:L?l
s:en ⏎	b>[;
s:ends {x}	bKBG
s:entro {x}	<ITU
s:er mit	aOO?
s:est dans	L@Hd
s:est par	;KOa
s:est pour	@Gl8
s:for .	?LHb
s:for further	SI8a
s:for period	BMAc
s:for to	@D;l
s:for unles	hKK6
s:fr #	>j<;
s:hasta {x}	E;5n
s:het .	>]>L
s:het binnen	4ME_
s:het door	aMGA
s:ihr läuft	EKHa
s:il a	CD6j
s:il di	0@8p
s:il e	cGNA
s:il in	UJ_?
s:il per	?CXR
s:il può	:EEk
s:il si	DJ@d
s:il va	?XHU
s:il è	?_XB
s:in .	_T=E
s:in :	DCg=
s:in e	VIa=
s:in last	EDHc
s:in momento	4IGl
s:in within	B>Li
s:inachtnem een	aNJA
s:innerhalb {x}	AkB9
s:is .	YP4K
s:is for	?CaO
s:is than	LDJa
s:is {x}	Aa8I
s:it for	HMAe
s:jederzeit einer	4GIl
s:jeweil {x}	eML;
s:jusqu'au .	>IRa
s:la .	aK7F
s:la :	V=DQ
s:la al	AGJc
s:la de	1@^P
s:la del	;5[c
s:la des	:=>r
s:la di	>aZA
s:la en	6PBh
s:la in	DCcD
s:la le	NbC>
s:la no	d9B?
s:la per	:AQW
s:la è	:E>j
s:las se	;UJZ
s:laufzeit {x}	aH;E
s:le .	H5VR
s:le avec	4GDm
s:le et	RJ6Y
s:le peut	7IGl
s:le pour	BIaE
s:le que	>GaI
s:le si	FEHb
s:le un	>d;A
s:le {x}	DF8l
s:les de	J:Fi
s:lo con	JI=^
s:lo in	@FHe
s:los de	GA<j
s:los se	DCDd
s:m ⏎	@IV_
s:may this	?MLd
s:met van	bI:E
s:must it	bJGA
s:ne pas	><ZS
s:nicht .	AEDh
s:nicht einer	fMI:
s:niet .	<BHj
s:niet met	F:Ij
s:non .	KELa
s:non disdetto	aNH?
s:not .	EJGb
s:not than	aDDH
s:of #	JX@O
s:of .	><=p
s:on .	A=SV
s:on and	XH>T
s:op .	??1m
s:op {x}	7A<s
s:op ⏎	b8TH
s:oponerse la	iMM7
s:over factuur	M<Md
s:par recommandée	eLE<
s:per .	9A0y
s:peut le	6JHk
s:please within	KeK;
s:poi avanti	_F>L
s:por con	dJD?
s:por más	fLL:
s:préavi de	YH=L
s:que el	=<^P
s:renew successive	BM@c
s:renew you	gMH9
s:runs {x}	KI>a
s:sans de	IH?e
s:sauf donné	dKF>
s:se a	[^Y8
s:se en	3,>~
s:se par	bC>I
s:se por	<AdR
s:se prorrogado	EMDc
s:se tous	LBFd
s:sera pour	BK?e
s:sera sous	JEKb
s:si di	GM?b
s:si entro	I<Hi
s:si in	JK?f
s:si per	AKaE
s:sich {x}	fIL;
s:sofern nicht	bMHA
s:su .	Y83a
s:successive of	>J7k
s:sur compte	@=@g
s:t {x}	=F=g
s:te .	UU:P
s:termina {x}	GG=_
s:thank for	MNAa
s:that you	<[KQ
s:the for	@KAk
s:the has	kGQ7
s:the may	:GIi
s:the period	L>VQ
s:to and	>aBG
s:to for	7I;r
s:tot .	DLEb
s:tot met	?LAh
s:total #	>d&J
s:u niet	V=?V
s:um wenn	aOO@
s:um {x}	aNN?
s:un de	aPP;
s:un di	[T=F
s:un se	:;Io
s:una de	a@a;
s:und sich	]I9N
s:unles give	iMN7
s:unles party	aMMA
s:unter einer	bJL>
s:up {x}	BHaC
s:uw .	^U8K
s:uw is	JF5m
s:van .	DCBi
s:vanno entro	K@Mc
s:vertrag sich	aLFF
s:vous de	Ba[;
s:we'll you	CKEd
s:wenn nicht	Z]I:
s:wij u	FdDA
s:will you	@GFh
s:wordt voor	SJh2
s:y de	@]Y@
s:y el	=_WA
s:y prorroga	aMBF
s:year {x}	GKEc
s:year ⏎	CLAe
s:you a	EBBf
s:your .	DBHc
s:your for	KJ4o
s:your is	@:aI
s:your runs	DMCf
s:zonder kosten	LaM?
s:zu .	+37|
s:zum und	fHE<
s:{x} #	E_a@
s:{x} .	U>AY
s:{x} :	ZC9W
s:{x} aprè	HI@b
s:{x} daarna	BC=e
s:{x} danach	;>YS
s:{x} de	2B]Z
s:{x} durata	AGh8
s:{x} en	@D3s
s:{x} ende	DJ>e
s:{x} er	aLCK
s:{x} het	<FUY
s:{x} il	/BEq
s:{x} in	BI;d
s:{x} is	NG:a
s:{x} kündigungsfrist	eE@:
s:{x} la	7NV[
s:{x} le	>^AX
s:{x} les	I@Ce
s:{x} opzeggen	kIH5
s:{x} que	TG<Y
s:{x} renew	WJ;S
s:{x} roll	TK6_
s:{x} se	LC5^
s:{x} si	a;;H
s:{x} the	UB,_
s:{x} then	CMIa
s:{x} u	N5UX
s:{x} una	DJg:
s:{x} uw	KY>O
s:{x} we	>EJh
s:{x} wordt	bJ<G
s:{x} {x}	X6"l
s:{x} ¤	JV@R
s:{x} ⏎	X:JS
s:¤ .	0V^I
s:¤ for	CFAf
s:¤ if	JaEC
s:¤ per	BB7f
s:¤ ⏎	;_CH
s:à de	Z_<=
s:à le	DLCd
s:à moment	->Ct
s:à pendant	D@@f
s:è per	:INa
s:échéance {x}	GJEc
s:être dans	M?Nb
s:⏎ .	6Te>
s:⏎ are	ICDb
s:⏎ de	<j7G
s:⏎ der	=:Xe
s:⏎ di	ZZC>
s:⏎ en	FBAh
s:⏎ invitiamo	MfK6
s:⏎ is	FX?N
s:⏎ la	aA6P
s:⏎ obra	HBBf
s:⏎ que	UJ8V
s:⏎ term	FAg7
s:⏎ u	IFBa
s:⏎ you	EW9V
s:⏎ {x}	<6Lb
s:⏎ à	da:8
t:# # #	R>YO
t:# # ⏎	@d7I
t:# % ⏎	I@F]
t:# . de	EVa?
t:# . le	E;TZ
t:# . ⏎	B?Qa
t:# durata .	KMe<
t:# eur ⏎	?dQB
t:# euro .	Q]^;
t:# ¤ .	TM<U
t:# ¤ ⏎	BL.e
t:. # :	ERbA
t:. # die	EJaC
t:. el contrato	=J[K
t:. en cas	CHKa
t:. if you	ADGh
t:. il contratto	GJj7
t:. in caso	IDDd
t:. sans nouvell	JMBa
t:. si el	MD?[
t:. we will	D?Kh
t:. ⏎ #	Z7%a
t:. ⏎ art	?:aL
t:. ⏎ i	CCCj
t:. ⏎ il	?:Pg
t:. ⏎ la	5bHK
t:. ⏎ las	JHFa
t:. ⏎ le	2WGa
t:. ⏎ se	S:9T
t:. ⏎ si	>BEm
t:. ⏎ the	]@YC
t:. ⏎ votre	EDd@
t:: {x} .	JG>a
t:: ¤ #	a7DX
t:? laat het	Q>IX
t:a la prórroga	fJH<
t:a meno que	fNM:
t:a tempo indeterminato	=MIc
t:a term of	IJd>
t:and renew for	VJ?U
t:bis {x} .	OE>Z
t:bis {x} kündigungsfrist	]K>J
t:bis {x} ⏎	R@[D
t:con preavviso di	CI<f
t:con una antelación	nHA3
t:contract ends on	DMDe
t:dans un délai	=PAY
t:de más de	MHEa
t:de votre part	HGBc
t:del {x} al	]I>N
t:dit bedrag binnen	OaM?
t:durata . il	KMe<
t:een termijn van	i?<C
t:el plazo de	EI@_
t:el {x} .	*3Y[
t:el {x} y	ME@]
t:el {x} ⏎	D6YQ
t:en cas de	>=Fl
t:en cour jusqu'au	DNBa
t:en el plazo	EI@_
t:en met {x}	:L?l
t:en un plazo	?8?q
t:ends on {x}	bKBG
t:entro il {x}	<ITU
t:for a further	SI8a
t:for successive period	BMAc
t:for up to	KFCc
t:for {x} unles	hKK6
t:fr . #	>j<;
t:hasta el {x}	0=:t
t:il {x} e	cGNA
t:in caso di	A>Bm
t:in qualsiasi momento	>JJc
t:in writ within	B>Li
t:inachtnem van een	aNJA
t:innerhalb von {x}	AkB9
t:is more than	LDJa
t:is renew for	BLDg
t:jederzeit mit einer	4GIl
t:jeweil um {x}	eML;
t:jusqu'au {x} .	>IRa
t:laufzeit bis {x}	aH;E
t:le délai de	WJ:P
t:le préavi est	YH=L
t:le {x} .	I9[L
t:le {x} et	RJ6Y
t:le {x} pour	FKd<
t:met inachtnem van	bI:E
t:nicht mit einer	cML;
t:niet eens met	I>Je
t:not less than	iKK8
t:of ¤ #	JX@O
t:on {x} .	A=SV
t:on {x} and	YH=T
t:op {x} .	@A4k
t:oponerse a la	iMM7
t:par lettre recommandée	eLE<
t:please pay within	LaL?
t:poi va avanti	_F>L
t:por {x} más	fLL:
t:préavi est de	YH=L
t:renew for successive	BM@c
t:runs to {x}	AMJb
t:sans nouvell de	JMBa
t:se prorroga por	ZJ=R
t:sich um {x}	fIL;
t:successive period of	AL<g
t:sur votre compte	@=@g
t:t m {x}	=F=g
t:termina el {x}	GH?^
t:thank you for	MNAa
t:tot en met	?LAh
t:tot {x} .	DLEb
t:total ¤ #	>a&M
t:um jeweil {x}	aNN?
t:um {x} wenn	aOO@
t:un délai de	ZS@I
t:un plazo de	JT6W
t:unles either party	aMMA
t:unles you give	iMN7
t:unter einhaltung einer	cLL=
t:up on {x}	ELb?
t:van {x} .	GMHa
t:vertrag verlängert sich	aLFF
t:wenn er nicht	a@JO
t:y se prorroga	aMBF
t:year . ⏎	CLAe
t:your membership runs	FNEc
t:zum {x} und	aLGC
t:{x} . #	5>W^
t:{x} . daarna	MF@Z
t:{x} . il	<EHd
t:{x} . la	1EaV
t:{x} . les	JCEd
t:{x} . si	I=E^
t:{x} . then	CMIa
t:{x} . ⏎	S=NS
t:{x} al {x}	aH=N
t:{x} and is	QJ?[
t:{x} and renew	ZJ?P
t:{x} en wordt	aL=M
t:{x} unles you	^NN@
t:{x} wenn er	aOO@
t:{x} y se	]J@J
t:{x} ⏎ kündigungsfrist	dEA;
t:¤ # .	=PaD
t:¤ # for	CFAf
t:¤ # if	JaEC
t:¤ # per	BB7f
t:¤ # {x}	C8Lb
t:¤ # ⏎	=aCK
t:à tout moment	->Ct
t:⏎ art .	:NWO
t:⏎ la invitiamo	MfK6
unit:day	Lr"W
unit:month	U"fS
unit:week	j0/V
unit:year	",b~
w:!	F&/x
w:#	>PUS
w:%	:@?h
w:.	I@Kf
w:;	>HS]
w:aan	6PI_
w:aangegaan	HLj6
w:aangetekend	i7=J
w:aangetekende	XG?O
w:ab	Da5I
w:ablauf	b9EM
w:abo	Y@UG
w:abonnement	<@YO
w:abono	FBLa
w:about	H4Eh
w:abzug	MgG9
w:acuerdo	W@DU
w:afbetalingsplan	CHDg
w:after	BT4_
w:agence	L<;e
w:agreement	LKh;
w:ahead	b=9H
w:ahí	?DYS
w:al	SW9O
w:algemene	G<aR
w:alguna	a@BH
w:all	:<_I
w:alle	O80k
w:alleen	fK<D
w:allow	8Z;Q
w:almeno	O@EZ
w:alor	84]M
w:als	Z&<a
w:also	>JVV
w:altrimenti	3^FY
w:am	@NbI
w:amount	LeL<
w:anche	ZB0W
w:ancora	PE<c
w:ander	O<NV
w:anno	jLW1
w:annuo	II6h
w:année	VU^<
w:another	NG1e
w:answer	ICKa
w:ante	W"(a
w:antelación	Z@LJ
w:anticipación	O?BX
w:anualidad	hLD9
w:any	MD<]
w:apply	@FEe
w:aprè	0Y"f
w:are	OT(Z
w:arrendamiento	ZI]=
w:arrendatario	YC@N
w:arriva	F?Jb
w:arrive	BKi8
w:article	<MIb
w:as	ZD7R
w:ascensor	JE>f
w:assureur	KLCb
w:así	S;2a
w:attention	X<WG
w:attiron	[>WC
w:auch	HfT:
w:aufhören	aJHC
w:auparavant	aMED
w:auto	D>U[
w:automatisch	LK9c
w:automáticamente	VH>Y
w:aux	A:2u
w:avant	V1;Z
w:avanti	bEQA
w:avez	9GXP
w:avis	_(DQ
w:avisa	;JIf
w:aviso	a44N
w:avviso	8IEj
w:año	X=XG
w:back	:;9t
w:bailleur	?JDf
w:balance	FM?a
w:banco	4R3d
w:bank	B?Bm
w:basta	N^j.
w:bastano	_G?F
w:bedrag	AZ7O
w:been	JB*p
w:before	N@?]
w:begleichen	LhK7
w:bei	SH.[
w:bent	6;Pa
w:bericht	8G>l
w:betaal	NfN:
w:betaalt	@gIB
w:betalen	@UDP
w:betrag	>cGB
w:beträgt	AEdC
w:bewaar	AE9l
w:bezorgd	MbN>
w:bezwaar	K4Km
w:bij	MP?W
w:bijna	?Ff>
w:binnen	3_.W
w:bisogno	EGbA
w:bitte	GN8[
w:bleibt	@?6q
w:blijft	:>4w
w:blijven	B?<m
w:bond	D<aF
w:box	^ZR9
w:brauchen	d@>@
w:brief	paJ+
w:but	>Y<U
w:cada	D;Ka
w:calendario	^a@9
w:call	Q@AX
w:can	V>PO
w:canone	L;7j
w:car	_D<G
w:card	DHaB
w:carencia	ED5k
w:carry	>FU[
w:carta	hGB>
w:carte	9D5j
w:cas	>-Gl
w:casa	6;8t
w:caso	N,1j
w:ce	Oj/G
w:celle	UFa>
w:certificada	f=G=
w:certificat	FH>g
w:certificato	GH6m
w:cessazione	K;M]
w:change	GFFa
w:changer	WI?W
w:charg	FI>b
w:check	DABi
w:chi	^O?H
w:chiedere	F=Dj
w:chiusura	KCDc
w:ci	TaL?
w:cierre	dAA@
w:cirugía	HD9h
w:claim	D@:n
w:client	S=.i
w:cliente	5;Gn
w:close	_@HG
w:cobertura	<U7a
w:code	:IEh
w:come	@6aQ
w:complaint	JAIb
w:completion	ToI1
w:compte	ZU;H
w:compter	<NNY
w:comptez	F@@i
w:comunica	]F_;
w:conclu	LIg=
w:condition	Z[N<
w:congé	aBKC
w:conservé	>=<p
w:consommation	;JHh
w:contester	I9Di
w:continu	_Ha5
w:conto	R?9c
w:contract	[Na5
w:contrario	aU<I
w:contrato	H8XS
w:contratto	IKbB
w:copertura	Y==U
w:correo	XCg6
w:corte	H9Jh
w:costo	F;:k
w:così	RK?X
w:court	UXU@
w:cover	>BRZ
w:cuando	ACCf
w:cuenta	IQ;X
w:cumple	PHaA
w:cuota	>4>r
w:customer	PA;a
w:d	NI6^
w:d'année	YL^=
w:d'avance	]Ca<
w:da	7aHS
w:dabei	<JVQ
w:dal	1KNb
w:dalla	Fa?O
w:damage	KCKa
w:damit	C/Y]
w:dan	E<P^
w:danach	@OXO
w:das	YWN>
w:data	Ka_7
w:daten	E?Hc
w:dato	D<Ci
w:davon	OJ@Z
w:day	QC=a
w:debe	fW]1
w:deberá	M>A]
w:della	Na=J
w:delle	P8FZ
w:demande	QC4Z
w:demeure	LfC?
w:den	eN>C
w:denn	aLIB
w:denuncia	BQ;W
w:deposit	E?Hg
w:deposito	HH@e
w:depui	C70t
w:depósito	V_L?
w:derecho	:X?U
w:derzeit	=D_K
w:des	LK6_
w:descuento	C^8N
w:desde	@bGF
w:desistir	GKDa
w:despué	61Ep
w:deuda	K?@j
w:deux	N76i
w:deve	W5DZ
w:devuelve	K=Jf
w:deze	;qQ3
w:dice	[E4V
w:die	J0Jf
w:diefstal	A;Ej
w:dies	;ZDO
w:diritto	I57j
w:dispone	Di>:
w:dispose	H=Gf
w:disposez	>]AN
w:dit	?H>d
w:do	dE4C
w:doce	OHa>
w:document	HKFb
w:doen	?;1u
w:doet	oC@2
w:doit	Y1Cc
w:don't	C?Al
w:donc	NC9c
w:donné	a;LH
w:door	N9US
w:dopo	B&Oc
w:dos	F=>k
w:dossier	EFIc
w:droit	;LaI
w:due	TK-[
w:dura	I;cB
w:duración	A@o9
w:durante	<>4u
w:durata	<7n9
w:durch	8IAf
w:durée	F6p9
w:dus	968w
w:duurt	GAi:
w:défaut	NaBC
w:délai	UR*V
w:dépôt	FeI?
w:día	;V:]
w:dürfen	C>Kf
w:een	T:SR
w:eerder	C?R]
w:eerste	G?YL
w:eigen	=IWQ
w:ein	7TBa
w:einddatum	LFaE
w:einde	ZB9O
w:eine	IcR?
w:einer	U<=X
w:einhaltung	eFG=
w:einmal	CFaE
w:eintrag	KBHd
w:elk	@IUT
w:elke	@?:r
w:elle	e7[;
w:email	RJ<U
w:end	C>Ma
w:ende	aGOB
w:endet	PJe:
w:ending	BEm3
w:ends	MH=[
w:enough	cLL=
w:ensuite	X?5[
w:enter	=MMd
w:entonc	S>ZJ
w:entrega	IBGa
w:entro	/a;W
w:envoyée	@@V^
w:equipo	E9Sa
w:er	S=UO
w:era	78aS
w:erhalt	EfJ<
w:erhalten	GcI@
w:es	XO^<
w:esa	CHh:
w:escrito	dAK?
w:essere	:>Rb
w:est	Z>SK
w:esta	:bKD
w:este	KV;V
w:está	8DaR
w:etwa	>HEc
w:eur	FV@T
w:euro	AWb@
w:every	>E7r
w:expiry	UK?V
w:extend	]F;L
w:extract	STZ@
w:factura	5aHG
w:facture	ChD9
w:facturé	J2Dg
w:fait	XAa<
w:fall	g1K@
w:familia	:BMb
w:fare	;RBa
w:fattura	>f@=
w:faut	iA6<
w:fecha	Z,PN
w:fermo	D@<n
w:fijo	??]O
w:file	DLJa
w:fin	f5JC
w:final	BKLa
w:fine	o>?5
w:fino	GU<[
w:first	N?MZ
w:fix	LELa
w:fixed	B=bC
w:for	R;MW
w:form	HAJa
w:formule	?Il4
w:fr	?h7?
w:frai	9aCO
w:free	@E@g
w:frist	]C:O
w:from	YO4O
w:further	UcN;
w:für	T9PT
w:gaat	@BXP
w:garantie	A</w
w:garantía	M<7k
w:geben	NF=a
w:geef	=AIh
w:geen	L:=c
w:gegen	E0Hq
w:geht	gFC@
w:geld	A<Hj
w:geschlossen	OGj4
w:get	;:<q
w:gilt	V5a@
w:give	[8<Q
w:giving	>KLa
w:gli	LZ:O
w:go	>HBl
w:goed	@;7o
w:graag	Q==Y
w:grati	>>7p
w:gratuitement	DE;k
w:ha	<1aZ
w:haben	I2Fh
w:hace	5Y:S
w:had	P3RU
w:haga	@BDf
w:hai	;X[E
w:has	S5NU
w:hasta	2IT]
w:hat	J/[V
w:have	V01g
w:hay	n=57
w:hebben	J6ZV
w:hebt	:fY>
w:held	LJBc
w:here	P]@G
w:herinner	DcIA
w:hiermit	BgZ4
w:hinweise	D:Cl
w:hire	SF_?
w:hoeft	F;YW
w:home	=HFh
w:hoy	K;=i
w:huur	>FIb
w:huurder	H>=f
w:hábil	,UNW
w:höchsten	<@?n
w:ich	fDH<
w:igual	YH^>
w:ihn	aE@H
w:ihnen	,T0e
w:ihr	Z:[B
w:ihre	;CCj
w:ihrem	@KGd
w:ik	R<YJ
w:ils	LaN?
w:im	NV@P
w:immer	;FRb
w:inachtnem	bJ:D
w:informe	CHFb
w:initial	MHd>
w:innerhalb	?ZKI
w:innert	De@@
w:internet	DaZ;
w:into	V:[I
w:invece	gE;B
w:inviata	E:=i
w:invitiamo	MfK6
w:invoice	DX@L
w:iscritto	eHF>
w:isn't	RbH>
w:issu	Kca3
w:issue	JV^?
w:it's	_:NE
w:its	OU<T
w:iva	N@:d
w:ja	KBAa
w:jederzeit	6GAm
w:jetzt	:?5q
w:jour	H[=O
w:jusqu'au	Q:TN
w:jusqu'à	>GLd
w:just	7IXX
w:kalenderjahr	KCBd
w:kan	O>8a
w:kann	Oa>H
w:keep	VB]@
w:keine	2F@p
w:kept	GI=i
w:klachten	J0Er
w:km	JBBa
w:kommen	__H9
w:komt	KA;i
w:kostenlo	HEJa
w:krijgt	/[2_
w:kunnen	DJGa
w:kunt	>>Eo
w:kwijtscheld	M=Jf
w:können	M2@d
w:kündigen	Y?DO
w:kündigungsfrist	a?5H
w:l	25?u
w:l'abonnement	F<Ja
w:l'anno	WA=U
w:l'app	PF9b
w:l'avance	a<KE
w:l'envoi	=a?F
w:laat	X9>T
w:landlord	=UIa
w:lang	>.YR
w:langer	8;=m
w:las	EK"l
w:lassen	=?Gi
w:last	?7XV
w:late	DT;U
w:laten	?H>f
w:later	3B?s
w:laufzeit	O6d?
w:laut	RA?[
w:lavorativi	I1Bo
w:law	?OYM
w:lease	VGb<
w:least	SR6Q
w:leest	7Ho2
w:left	C>?i
w:legge	ECMa
w:lei	4Z4Z
w:les	9P3f
w:let	a@VE
w:lettre	aDLC
w:letzten	<<;n
w:ley	Fa=M
w:lift	JHCa
w:limite	93@s
w:livraison	U3Jd
w:llegado	dLI@
w:lo	SJ.Z
w:locataire	]>AN
w:location	:C]N
w:loi	@QCZ
w:long	^L?J
w:look	GF:e
w:loopt	U=TN
w:looptijd	XGn,
w:lopende	aKS?
w:los	/Z"d
w:luego	A<=p
w:ma	OW:O
w:maand	@K@h
w:maar	e@[8
w:mail	lR=9
w:make	?94q
w:mal	Q@IX
w:mancanza	F[2W
w:massimo	B8@m
w:matter	BKDd
w:may	7@Bx
w:me	mW<3
w:medico	DB2r
w:meer	T5?f
w:meet	>GAh
w:mehr	[<QI
w:meld	@>=n
w:melden	=,Ex
w:member	XF?T
w:meno	Z@=L
w:merci	a_<9
w:mes	5BFp
w:mese	CC:g
w:met	S3PU
w:metton	LgM8
w:mi	f;Q<
w:miete	XI@N
w:mijn	XE^>
w:mindesten	F?Cg
w:mindestlaufzeit	OEe6
w:minimum	:<]P
w:minsten	U>9W
w:mismo	I;VS
w:mit	N6Fa
w:moet	TF>[
w:mogen	>CCj
w:moin	Y6CV
w:mois	OVa<
w:moment	.C4|
w:momento	1HGo
w:month	7DAr
w:mora	;35w
w:more	S@9_
w:move	C?Ec
w:muss	[:<S
w:más	=M4j
w:máximo	=A;p
w:médiateur	KCHa
w:médical	FJ?g
w:mínimo	R?]E
w:n	UgI7
w:n'a	D?VW
w:na	7S<^
w:naar	W;BT
w:nach	1[/^
w:nada	N[a@
w:nadat	GaIC
w:natural	Pe1C
w:ne	K.3m
w:need	XB:N
w:nel	>^7N
w:net	>q13
w:netto	A[;J
w:neue	>DCk
w:new	/;^Q
w:next	BF<e
w:ni	<^<L
w:nicht	eLIB
w:niente	@D?j
w:nieuwe	TH<W
w:no	Y7TN
w:noch	;1Fm
w:nog	/a+c
w:noi	O@>^
w:noleggio	V@WH
w:norma	G@=k
w:nos	Ta@I
w:nosotro	8>Jj
w:not	aW<D
w:noth	QD3_
w:notice	VG8X
w:notifica	BbDB
w:notificación	NS@S
w:notification	L;Je
w:notre	=U<Z
w:nous	[L=O
w:nouveau	5H;p
w:nouvell	GKAc
w:nuestra	TX?K
w:nuevo	[15_
w:number	VE@V
w:nuove	:LCg
w:nuovo	>E=l
w:nur	S6_E
w:nächste	dUC>
w:o	QX:S
w:obra	B;7o
w:oder	_7<]
w:off	9.[c
w:offert	C@TS
w:office	f?I>
w:oficina	]UN@
w:oggetto	=9hC
w:ogni	H;/t
w:ohne	SbI?
w:old	HH;c
w:oltre	<b9H
w:om	2PA^
w:on	N7WT
w:once	@O@a
w:one	aF?N
w:only	@AaJ
w:ons	],MM
w:ook	G<5j
w:op	QAcA
w:open	CE<k
w:opgezegd	:H<j
w:opnieuw	?B6s
w:opzegg	cK<E
w:opzeggen	j@9;
w:opzegtermijn	F4Ab
w:or	f@IA
w:other	aB<D
w:otro	a6QI
w:ou	Hf.I
w:oud	JJ7k
w:our	8OL]
w:out	J8J_
w:ouvrabl	C<Bg
w:ouvré	G49m
w:over	LM>_
w:overeenkomst	HFe@
w:overmaken	KaM?
w:p	>LQZ
w:paga	^/?X
w:pagamento	7_;K
w:pagar	Ig=<
w:pagare	IaDC
w:pago	=Q<Z
w:paid	?X8S
w:paiement	<O<Z
w:par	bIY<
w:para	[Y9H
w:park	:@Aq
w:part	X<EP
w:parte	X8YH
w:partir	2NDa
w:parviendra	D@Jf
w:pas	J-@f
w:pasado	B>R[
w:pass	J?Fc
w:passé	Dd:K
w:payable	IxE(
w:payment	BU;S
w:pendant	<6Fj
w:per	a/KR
w:periodo	a?WC
w:permanencia	0@cI
w:pero	?;M_
w:person	ALGc
w:petit	EF7i
w:peut	1/9~
w:piano	=?>i
w:più	;^CS
w:plan	SC>a
w:plazo	FKm:
w:please	LgAB
w:plus	F@Ce
w:podrá	K7?d
w:poli	[>YE
w:por	g?U>
w:porque	aaV7
w:possible	=GAi
w:possono	?CHg
w:posto	R^6I
w:potenza	KAIc
w:pratica	JCIb
w:preaviso	f<7B
w:preavviso	a?BE
w:premie	E5:m
w:premium	>DP^
w:première	FDGb
w:prend	GCHd
w:presentar	F<@l
w:presente	5t48
w:previo	_<@J
w:prezzo	:EM_
w:price	:IO_
w:prima	Y:DS
w:primero	B>;l
w:primo	Y8;[
w:prior	YH>P
w:prorogato	VI7a
w:prossima	aFBD
w:provider	CHEb
w:provision	@SHV
w:préavi	k0)D
w:prévenir	4EBn
w:próximo	Tc]5
w:ps	ADh;
w:pued	7ABo
w:puede	:M8h
w:puis	@USO
w:put	D?>m
w:può	83?s
w:période	:@[W
w:qr	LiL6
w:qualsiasi	>JJc
w:quando	0[9W
w:que	M;NZ
w:queda	J0VQ
w:qui	cZO9
w:quien	bHD@
w:quindi	:U7X
w:quota	Xa?E
w:qué	>ERV
w:rappel	8T@W
w:rata	>BEi
w:rate	M:ZL
w:reach	PT=P
w:read	CGEg
w:recepción	GeBB
w:rechnung	9iB>
w:rechnungsdatum	OaN>
w:rechtzeitig	:GEh
w:recibo	;c4J
w:reclami	JBFf
w:recommandé	fQK=
w:recommandée	hFQ7
w:reconduction	O@PT
w:reconduite	XHa;
w:record	OI<_
w:recour	G?Ie
w:reken	UcU9
w:rekenen	?YLM
w:remain	WJ@T
w:remboursement	K=If
w:remplacé	ID9j
w:rendez	>@Hh
w:rendu	>8Em
w:renewal	4P>j
w:renouvelle	aL^9
w:renouvelé	TJ;V
w:renovación	AECf
w:rent	CN;b
w:renueva	dGU;
w:repart	bHOE
w:report	@;Hj
w:reposición	O8H]
w:rest	;EWQ
w:resta	?C:r
w:reste	F>Cf
w:return	J4Ag
w:richiesta	=9Cp
w:ricorso	H:Ak
w:rien	:6?o
w:rinnovo	Q@aG
w:rinuncia	fJF:
w:rispondiamo	JCGd
w:ritardo	K?Dg
w:ritiro	Z7GM
w:ruht	IDLa
w:rule	QE@X
w:runs	aFX;
w:règlement	VZU<
w:réception	RT9R
w:réclamation	H;Dj
w:régler	EaHB
w:réponse	JEDb
w:résiliation	gB??
w:s	d6V>
w:sagt	bLJ=
w:saisir	LE?e
w:salvo	bQBB
w:same	aG2U
w:sans	1IIf
w:sauf	b<OE
w:scade	TFh8
w:scadenza	a6UH
w:schade	G<Ek
w:schreiben	EfC?
w:schriftelijk	s4>;
w:schriftlich	a?TE
w:seguro	?KWR
w:sein	aB<T
w:seit	B>@l
w:send	HU?S
w:senza	=UWM
w:sera	LH(h
w:service	O@=_
w:servicio	VP9P
w:shall	HG@a
w:shown	ICCa
w:sich	T6ST
w:sie	WK8S
w:siempre	;9Bp
w:siguient	;[<N
w:siguiente	RA@[
w:since	C?9m
w:sind	9JUX
w:siniestro	F9:m
w:so	[<IN
w:socio	bGU<
w:soin	K;Ia
w:soit	XWU?
w:sola	?WFR
w:solito	I<;m
w:solo	a9RC
w:somme	A^W?
w:son	d.=N
w:sono	6ObE
w:sonst	YV;E
w:sont	:Z9U
w:sous	OO:W
w:später	@IDe
w:staat	XA;a
w:stand	F=@h
w:standard	bGJA
w:statt	E7SV
w:still	HF<h
w:stillschweigend	aL@L
w:stop	[ZA?
w:stoppen	aCY<
w:stuurt	a=DG
w:sua	VBa=
w:subject	CA7l
w:suffit	aGIB
w:sul	fD3K
w:suo	WC7f
w:superada	JG;e
w:sur	NL6^
w:sus	ID?^
w:suspenso	ECHd
w:tag	DLEc
w:take	;-Nu
w:tard	LV/X
w:tardar	IB=d
w:tarif	AE<k
w:tarjeta	MHaB
w:tauschen	HEJa
w:tegen	a?4O
w:tegenbericht	]J?P
w:tell	L8Ae
w:tempo	2SK^
w:ten	IM:a
w:tenemo	?GDg
w:tenzij	b?<L
w:term	CGn9
w:termijn	f=RB
w:termina	?;TW
w:terminate	>LLe
w:terug	E?Ce
w:tevoren	W;4R
w:textform	_C9Q
w:than	D>7m
w:thank	KKAc
w:the	J?P]
w:them	HJHa
w:there	Ta:I
w:there's	BLFd
w:they	^;2L
w:this	?VQR
w:ti	@E:j
w:tien	B?aK
w:tiene	93Rb
w:time	H[4T
w:toch	N<Ba
w:told	=B>i
w:tomador	TH=Q
w:ton	UDa>
w:tous	LAEd
w:tout	?26v
w:toute	a8WG
w:transcurrido	IZ<O
w:tras	[;BR
w:trascorsi	D5Aq
w:tribunal	HP=]
w:tu	R9]F
w:tutto	T6OU
w:término	bCa9
w:u	=XUK
w:uit	>>Na
w:uiterlijk	UK<T
w:un	cT=B
w:una	H=RZ
w:und	TFaB
w:under	=EWU
w:unles	jKF<
w:unpaid	J]=I
w:uns	h0GF
w:unter	i>E=
w:us	T69b
w:use	BIGd
w:uso	KEc>
w:uw	M,Oa
w:va	_:ES
w:vale	@TWI
w:vanaf	<W4[
w:vanno	S>?^
w:vanzelf	@?k:
w:vast	B@aG
w:vence	YD^=
w:vencimiento	[g+=
w:vengono	HBBf
w:verhuurder	4HCm
w:verlengd	aCS>
w:verlängerung	BD7g
w:versement	?aBF
w:verser	ImI2
w:versé	B:Fg
w:vertragsende	QCAa
w:vi	XU^;
w:via	a5YC
w:viene	Z;8X
w:vigencia	OAh7
w:vigente	;EYQ
w:vigueur	JI@a
w:vincolo	>EXN
w:visit	=HEi
w:vol	Z8TM
w:voldoen	NaN@
w:volta	>G9q
w:vom	K-Od
w:voor	L0_J
w:vooraf	HS8Z
w:voorhand	f@;B
w:voortgezet	QI3c
w:vorher	O3EY
w:vos	O/Ac
w:votre	X"dB
w:vraagt	@8Fo
w:vuole	hAO9
w:vóór	QJ9^
w:wait	YH:T
w:want	jE=9
w:warn	HEAa
w:warranty	KGAb
w:was	:7O]
w:we	P=5a
w:we'll	1Y^H
w:weer	M<Ca
w:weiter	I@H^
w:weitere	DHBd
w:wenn	[R:N
w:wer	S?;X
w:werden	;T>Z
w:weten	O89[
w:where	MI>_
w:which	F?RZ
w:who	aX;C
w:wie	QL.Z
w:wij	?FLa
w:winter	[Ie8
w:wir	>Y9[
w:within	:V<Z
w:without	CY=V
w:wollen	gHJ:
w:worden	N-6n
w:would	GI?b
w:writ	a;NE
w:written	cC<H
w:während	KBHd
w:x	@A1n
w:ya	N6LY
w:year	u@L,
w:you	G9Va
w:you're	JBbE
w:zahlung	?^GI
w:zeggen	RW6P
w:zelf	H>Ha
w:zich	K;;g
w:zij	NK9b
w:zijn	V_5F
w:zit	SCaA
w:zonder	HF8f
w:zu	-_4V
w:zugang	E^@G
w:zum	qL<9
w:zur	7G>g
w:{x}	O9jG
w:¤	1ULY
w:à	ZY>I
w:ça	MY=Y
w:è	M4K_
w:écrit	S9UO
w:été	23aX
w:être	E-Au
w:überweisen	<fI>`,
};
