// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04919,
  lines: `a:!	M'/u
a:#	1BNb
a:%	?-<y
a:.	M?Jc
a::	8R#x
a:?	,WPN
a:a	Pa?K
a:aan	;KR[
a:ab	Xf?7
a:ablauf	n;A@
a:abzug	MeF;
a:after	4B5u
a:agreement	VH@[
a:ahead	a=<H
a:almeno	:MLa
a:als	:7Oj
a:am	ELl>
a:an	?KJ]
a:anche	aK?F
a:ander	PB<Y
a:année	DMc@
a:ante	d(%N
a:antelación	PE>W
a:anticipo	MH@X
a:aprè	*Y'a
a:are	KC;h
a:arrive	CKg9
a:art	;NXU
a:as	CI>d
a:assureur	KLDa
a:auf	ha:8
a:avant	c32M
a:avec	R@FY
a:avis	;7Dm
a:aviso	=<Am
a:año	@?aK
a:back	DGCd
a:bank	IEMa
a:be	^Na=
a:before	W?.W
a:begleichen	LiL8
a:bezorgd	MgN9
a:bij	OE:^
a:bill	K<Lh
a:binnen	Q0=j
a:bis	3Wk7
a:brief	d^=9
a:but	FC>g
a:calendario	daA5
a:cancel	VK<U
a:carta	_G=C
a:carte	Fd;C
a:caso	O<BZ
a:ce	>q:8
a:cette	aMHD
a:charge	FCHh
a:che	aNKE
a:chi	6KUZ
a:ci	Va5I
a:cirugía	GD9h
a:claim	KEEa
a:cliente	7JLf
a:como	XA?Z
a:compter	=OMW
a:con	5P9m
a:condition	FM@d
a:condizioni	@J<f
a:contract	]D_=
a:contrario	8Z=V
a:contrato	=BYY
a:contratto	aaI=
a:così	FL@b
a:cover	AHBh
a:cumple	JKk5
a:curso	cHJ?
a:d'avance	cDT<
a:da	4bWP
a:daarna	<Uh9
a:dal	:TJT
a:dalla	+X8a
a:dan	87Zc
a:danach	YZa8
a:das	ed83
a:dat	L9QU
a:data	W]V;
a:date	OaJA
a:de	Oa;Q
a:del	Oa;H
a:della	ac6=
a:delle	7GEk
a:demeure	C:Kg
a:den	lMA<
a:der	aX0G
a:des	_T;G
a:desde	7_BL
a:despué	I:SW
a:deze	D{E'
a:di	a=@Q
a:die	W">r
a:dies	?fH>
a:disdetta	8H]Q
a:do	eF9?
a:don't	IDCd
a:donc	Y89a
a:door	JDdA
a:dopo	W;=Z
a:droit	B=Ra
a:due	H66n
a:durch	HJFa
a:dénonciation	4JR^
a:día	?W?Q
a:each	>TOS
a:een	>0aS
a:ein	C67n
a:einddatum	SGd>
a:einde	XC?M
a:eine	>BBi
a:einer	=FFg
a:el	Ee]7
a:email	AJ>f
a:end	C>T[
a:ende	bFLB
a:ending	CHi9
a:entro	:=1v
a:er	SG_?
a:erbij	6CZO
a:erhalt	LgM:
a:es	@4Nf
a:est	YVT>
a:está	;FZQ
a:euro	4ah8
a:expir	XKa@
a:expiration	aON@
a:fall	:EWW
a:fecha	X;@V
a:fee	DHKd
a:fin	k?K=
a:fine	eLK;
a:frist	W:GQ
a:from	GL=a
a:fällig	AbDD
a:für	a?SJ
a:garantie	C@7o
a:geen	B;=k
a:gekündigt	gI:E
a:geschlossen	BIk5
a:go	?JLc
a:grati	CA:j
a:has	G@OZ
a:hasta	>3aR
a:have	G:Ao
a:heeft	FBIc
a:het	aF=K
a:hábil	/Y4Z
a:i	TaP>
a:if	F7Ib
a:ihnen	CCCi
a:ik	4GWW
a:il	=RWN
a:im	X/3Y
a:in	].IS
a:intende	[NY<
a:is	aQO=
a:issue	I]d4
a:it	W7DR
a:it's	ZG]?
a:its	K>Ha
a:je	IF0a
a:jour	>a?S
a:jusqu'au	G@_H
a:kann	;_DJ
a:km	HDBe
a:kündigen	Z@CL
a:l'avance	a=AF
a:l'envoi	=b?D
a:l'échéance	cV>>
a:la	MT0[
a:lang	E-ZN
a:las	6C8v
a:late	IFIc
a:later	6BAp
a:lavorativi	J/Ap
a:le	IFgD
a:lease	YL]=
a:least	>NBf
a:les	aa<9
a:letter	;]CJ
a:lettre	eJP:
a:ley	ECIb
a:lo	SR+b
a:loi	@3Do
a:los	B35x
a:mail	__P7
a:may	FC@f
a:me	M=1a
a:melden	C-Jq
a:meno	LDGa
a:mes	8JHk
a:met	S7[K
a:mogen	BACj
a:moin	VI9X
a:mois	RBc>
a:moment	@G4o
a:month	BGEe
a:more	aLCD
a:move	IDJc
a:más	0W-f
a:même	?HSY
a:na	8T0]
a:naar	T;/[
a:nach	5a7L
a:nadat	HcI@
a:natural	Qf2@
a:ne	NB0i
a:netto	A];J
a:new	DJDb
a:niet	?5S[
a:nieuwe	TI=T
a:no	J/:g
a:nos	=a@U
a:not	aEOF
a:notice	GL+f
a:notification	L;Je
a:nous	KM%f
a:o	XU(Z
a:oder	X0Kl
a:of	WP:T
a:off	ID@f
a:ohne	Ba]:
a:ombudsman	IGJb
a:on	M+K^
a:ons	Q75k
a:onze	ZN;L
a:op	]?k1
a:open	CE>f
a:opzegtermijn	A@>f
a:or	iW@:
a:otro	Y?b<
a:ou	Ee:D
a:oud	JI8i
a:our	=EO[
a:out	R>SN
a:ouvrabl	E=Gg
a:ouvré	53:v
a:over	a[S:
a:para	5i5N
a:parti	?MLa
a:partir	?BM_
a:pas	J:1n
a:pec	CJ8h
a:per	N(I_
a:period	cKY6
a:periodo	XNY@
a:período	]Ma<
a:peut	K<Bk
a:please	^YE>
a:plus	.?Dq
a:por	n*[0
a:preaviso	aG=K
a:preavviso	kE99
a:première	HDHa
a:presente	Dx@(
a:price	GK@a
a:prima	];)S
a:prior	jKL8
a:prix	IH?d
a:préavi	I?:c
a:présent	G?@f
a:puis	D@VW
a:può	9>;o
a:qr	MdL<
a:que	=PJ]
a:qui	[c@<
a:rate	RCb?
a:recepción	PdE;
a:rechnungsdatum	NaM@
a:recibo	HcBB
a:reconduction	<J]P
a:rekenen	?WKO
a:renew	bS^5
a:renewal	IE@b
a:rental	?KGe
a:rinnova	GKaI
a:rinnovato	[NY<
a:réception	EZ<Q
a:s	c>5K
a:sa	LDIa
a:salvo	1IGn
a:same	NH6_
a:sauf	3HWZ
a:scadenza	g6KB
a:schreiben	EgK:
a:schriftelijk	aFEB
a:schriftlich	lCT3
a:se	CRo:
a:sein	fHE<
a:senza	M^a?
a:sera	UH9a
a:service	FKFa
a:shown	EHFb
a:si	P.UQ
a:sich	^;f7
a:sie	F8RZ
a:siempre	>AEh
a:siguient	@W@O
a:siguiente	XC?[
a:sin	^bO8
a:since	E=;m
a:sofern	8JYQ
a:soit	[bA9
a:son	T=7d
a:sonst	cDBF
a:spätesten	?aAH
a:stilzwijgend	TLd8
a:su	aTHC
a:sul	iHC?
a:superada	IG9g
a:sur	F>8o
a:tacitamente	XMa<
a:tard	>J:h
a:tegen	OK6^
a:tenzij	7KEh
a:term	a=^;
a:termina	=AYL
a:termine	IEeA
a:terug	I/Er
a:tevoren	Z97O
a:than	9LIh
a:that	^3;R
a:then	BEaH
a:they	^B;H
a:this	2fOB
a:tien	FE>i
a:time	DE=m
a:to	M@VQ
a:tot	FGbA
a:tout	JKBa
a:u	;E@h
a:um	^Aa6
a:un	dXB<
a:una	->7|
a:und	LDz)
a:unles	&FNn
a:us	9H6k
a:usted	@:=r
a:uw	a9QK
a:va	a;WK
a:vanaf	ET;W
a:vencimiento	f]7:
a:verlängert	FDbA
a:verlängerung	OJ=U
a:via	cL@A
a:von	90Ra
a:voor	Q3aH
a:vooraf	J?9a
a:voorhand	gA:B
a:vorher	N38a
a:votre	W6LU
a:vous	BX7]
a:want	jI@8
a:we'll	K=Ig
a:wenn	;L?k
a:werden	?ZEP
a:weten	K;;]
a:which	T?MY
a:wieder	YaP=
a:wij	;;Bn
a:will	M[[?
a:wir	aQ>K
a:wird	U5Ga
a:with	NT8W
a:without	KG>f
a:worden	W2>a
a:wordt	Z]O=
a:would	BMMa
a:writ	TB7U
a:written	SD=W
a:x	G43q
a:y	4;dU
a:ya	?8Jd
a:year	gKC=
a:you	K0Jc
a:your	YN'X
a:zijn	TW=M
a:zu	:g?C
a:zugang	>f@>
a:zum	nQ=8
a:{x}	D0~6
a:¤	*ALh
a:ça	GE7l
a:è	I.Kc
a:être	K<Hg
aa:# #	NJ6]
aa:# %	B">~
aa:# euro	5Qj?
aa:# km	KICb
aa:# {x}	KA4m
aa:# ¤	:7[[
aa:. #	N-]P
aa:; in	@HVV
aa:a #	B?>n
aa:a la	fOBA
aa:a partir	E8VV
aa:aan vast	@HCf
aa:ahead .	S?BV
aa:al vencimiento	dCHC
aa:al {x}	GDaC
aa:am {x}	BIl7
aa:an .	5D?s
aa:ante .	X=:N
aa:ante de	L@IZ
aa:anticipación a	nLK1
aa:aprè la	AW<R
aa:aprè mise	C=Kf
aa:art .	<;[a
aa:at the	@a9O
aa:at ¤	MNBa
aa:au moin	aKBH
aa:au plus	@Q<c
aa:avant .	9<@l
aa:avant l'échéance	eJE<
aa:avant la	R??V
aa:avant le	OH>W
aa:avant son	cOFB
aa:before the	^G>H
aa:before {x}	hOH9
aa:begleichen .	LhM8
aa:bij u	L^[<
aa:bis {x}	>Cj:
aa:brief bij	McN>
aa:dagteken .	N<Ne
aa:date .	fGDS
aa:date of	CnD3
aa:de #	Dbc4
aa:de antelación	RE@T
aa:de dagteken	N:Mf
aa:de garantía	HEGd
aa:de la	?R;Z
aa:de las	<ICk
aa:de preaviso	^H>H
aa:del {x}	S7Q_
aa:della presente	HnF2
aa:della scadenza	dKJ;
aa:desde el	=eP<
aa:deze brief	JkL5
aa:di preavviso	kE:8
aa:dies schreiben	EgK:
aa:du {x}	L8?g
aa:e così	FMAa
aa:e si	EMk6
aa:einde van	XK@L
aa:einer frist	FM;f
aa:el {x}	4,q>
aa:en demeure	C:Kg
aa:en el	T4>^
aa:ende der	iG@:
aa:er nicht	:K?i
aa:es nicht	GM<g
aa:fecha de	[4I]
aa:garantie .	KKFa
aa:gekündigt werden	@LMb
aa:gekündigt wird	iMK5
aa:hasta el	C;WR
aa:het einde	XC?M
aa:hábil .	@3Ds
aa:hábil siguient	N3Mm
aa:il {x}	3Lj;
aa:in textform	gFK?
aa:in writ	XC<O
aa:invoice .	LhI9
aa:jusqu'au {x}	IKe<
aa:l'échéance .	U?AV
aa:la date	6VEY
aa:la fecha	[4I]
aa:la fin	b@@G
aa:la ley	EDIa
aa:la notification	L;Je
aa:la recepción	KdL<
aa:la réception	IY=Q
aa:las part	@MFe
aa:lavorativi .	EBEj
aa:le {x}	EHo2
aa:mail .	c[I8
aa:met {x}	=JaD
aa:mise en	C:Kg
aa:mit einer	BM9i
aa:moin avant	dMJ<
aa:más .	<IGi
aa:na de	EX?O
aa:na het	I<Hf
aa:nach der	:PHW
aa:nach rechnungsdatum	NaM@
aa:nach zugang	@hB:
aa:nadat deze	LiM7
aa:netto .	KnL1
aa:nicht mit	GM<e
aa:nicht spätesten	GMFa
aa:nicht {x}	>N?k
aa:notice .	%XBn
aa:notifica .	GAIc
aa:of this	9gA>
aa:of {x}	<SWY
aa:ohne abzug	MeF;
aa:on the	HJ;f
aa:on {x}	A8W[
aa:op voorhand	gA:B
aa:op {x}	8>m7
aa:out .	^@Y@
aa:ouvré .	@AAl
aa:para cirugía	GD9h
aa:partir de	H3Em
aa:plus .	9FJl
aa:plus tard	>M=e
aa:preavviso .	nJ=3
aa:presente .	HjF6
aa:prima della	eH?B
aa:prior to	lMM4
aa:que se	SHc;
aa:que vous	9?;p
aa:ricevimento della	LhG8
aa:rinnovato per	aNV=
aa:s notice	cH?B
aa:salvo disdetta	?NCe
aa:salvo que	>MHe
aa:sauf dénonciation	;MAg
aa:scadenza .	fA>A
aa:schriftlich gekündigt	aMED
aa:se termine	TKa=
aa:sein .	aMJ@
aa:si intende	[NY<
aa:son terme	aOLB
aa:suivant la	AIMb
aa:termine le	TKa=
aa:terug .	K8Mi
aa:textform gekündigt	aOO?
aa:the date	BuB+
aa:the end	GJ>b
aa:the same	:I9p
aa:the term	bIAC
aa:this letter	<UDR
aa:to the	ZE<Y
aa:to {x}	BKd>
aa:unles you	>MDi
aa:van de	[U8N
aa:van tevoren	Z:9O
aa:vast .	>IDi
aa:vencimiento .	a>BI
aa:verlengd .	JJ2i
aa:voor de	bGLB
aa:vor ablauf	iL@;
aa:votre assureur	KLDa
aa:wenn er	=LBg
aa:werden .	8IJk
aa:wird .	b8HM
aa:written notice	UE?T
aa:y se	?Kk<
aa:you cancel	FNGa
aa:zu begleichen	LiL8
aa:zum ende	bIB@
aa:zum {x}	_K[:
aa:{x} .	F;|.
aa:{x} ;	AHh:
aa:{x} and	CJf;
aa:{x} e	NKf;
aa:{x} notice	;K8p
aa:{x} prima	>L;i
aa:{x} vor	ANAh
aa:¤ #	3EMa
aa:à l'avance	a=AF
aa:à partir	HM=[
b0:#	G@7h
b0::	laH/
b0:a	)d<T
b0:about	?BAk
b0:after	@P7a
b0:al	JDCg
b0:alle	8=5s
b0:almeno	]@<L
b0:als	)8;z
b0:altri	0U+g
b0:and	@@Ak
b0:another	?I1p
b0:aprè	A>=m
b0:auf	EIk5
b0:avez	AS4Y
b0:binnen	.f.O
b0:bis	AGLc
b0:bitte	?aLS
b0:by	<J?l
b0:cada	<?0u
b0:con	a/%R
b0:conservé	EFEd
b0:d	DW5]
b0:da	<X4^
b0:dan	?U4Z
b0:das	aMMA
b0:depui	C;5r
b0:di	6GgJ
b0:dopo	@7?v
b0:dura	?Ag=
b0:durante	>>8s
b0:durée	<>r-
b0:duurt	ACc?
b0:en	.1+~
b0:entro	4^/T
b0:every	BG9o
b0:for	C:YV
b0:further	7b7N
b0:für	-;_P
b0:garantie	LK>d
b0:hasta	GGHa
b0:have	;T>Y
b0:höchsten	>EBk
b0:in	3N+m
b0:innert	Df>?
b0:is	>1Sa
b0:jeweil	-GNe
b0:jusqu'à	?ELd
b0:kündigungsfrist	mE83
b0:last	<B6t
b0:laufzeit	4=YL
b0:least	_@@L
b0:les	9Z;R
b0:los	8Q1^
b0:me	oLJ0
b0:met	:>Ci
b0:mindesten	F@Cd
b0:minsten	Z<7R
b0:mit	W:.T
b0:na	E;WT
b0:nach	H:Ff
b0:net	Ak2;
b0:nicht	hLJ7
b0:noch	A>7p
b0:nog	/e-L
b0:of	2NcF
b0:ogni	>G0v
b0:on	3GFo
b0:ons	bKb/
b0:opzegtermijn	Q;>U
b0:otro	3C8u
b0:over	HF:j
b0:pendant	=8Ck
b0:per	"+Z_
b0:por	&9Wa
b0:pour	"8_Z
b0:primero	HBAf
b0:résiliation	aGHB
b0:sous	<U<W
b0:term	=5v+
b0:than	JA<c
b0:tiene	AU?U
b0:to	B:>r
b0:tot	J9>f
b0:trascorsi	F8Am
b0:twelve	@HYN
b0:u	Z65U
b0:uiterlijk	aD?G
b0:um	+BAs
b0:upon	NG@a
b0:vale	>=aE
b0:van	W9ZI
b0:voor	/<XS
b0:weer	>E8m
b0:weitere	=HCi
b0:wij	BIHb
b0:wir	+8/~
b0:with	BJIb
b0:within	;T<[
b0:you	R7cC
b0:{x}	O7aC
b0:à	0o/9
b1:#	WJ5V
b1:%	I=/r
b1::	.4Hr
b1:aan	X3<g
b1:abonnement	EKm3
b1:account	XE:^
b1:agreement	EHh9
b1:al	^F>P
b1:and	=GJd
b1:at	]=4V
b1:baja	ZA=N
b1:bedrag	MgL9
b1:conclu	DLf;
b1:contrario	hML7
b1:dan	CG;j
b1:dans	:Y?R
b1:de	QE9a
b1:den	AEGg
b1:despué	HCEd
b1:di	dB?D
b1:disdetta	h??9
b1:duración	CGi8
b1:durata	<Ay%
b1:durée	>L?h
b1:délai	>Z>N
b1:en	MX<N
b1:es	=Bi>
b1:est	cB6C
b1:extend	;J@k
b1:for	0E-|
b1:frist	ZK3N
b1:für	;COa
b1:garantía	IJCa
b1:give	P9@Y
b1:heeft	@U;X
b1:in	G00i
b1:innerhalb	8R?W
b1:is	GAaH
b1:ist	>WIP
b1:je	<?aT
b1:jeweil	8GS[
b1:kündigungsfrist	CEGc
b1:la	=9YU
b1:le	e[T3
b1:les	;MIb
b1:less	fKK;
b1:lo	iGI9
b1:los	@e9C
b1:länger	:BFh
b1:moin	5>8s
b1:momento	;KJe
b1:more	FHFd
b1:más	=?:r
b1:nous	S@BS
b1:of	>L?g
b1:om	Aa9Q
b1:op	OIg8
b1:opzeggen	[B@I
b1:party	aMMA
b1:pay	LCJa
b1:payable	IoE1
b1:per	J9<g
b1:più	A92t
b1:plazo	/Ml;
b1:plus	I58f
b1:por	=IYT
b1:preaviso	iEF:
b1:preavviso	YC9Q
b1:préavi	Y?6Q
b1:périod	:IN]
b1:que	[>6U
b1:reconduit	DL@e
b1:renew	6J9w
b1:repart	BK9k
b1:report	D?Ld
b1:rinnova	BN?d
b1:se	B5;l
b1:sich	5H9s
b1:sie	a9CF
b1:sont	C@Ak
b1:telken	CK>e
b1:ten	S@EV
b1:term	<ga1
b1:termijn	a@TE
b1:termine	4L:_
b1:the	L=1h
b1:u	Hf0E
b1:um	6I>l
b1:up	=6Ta
b1:vale	@CNV
b1:verlengd	9L]N
b1:verlängerung	AKHc
b1:wieder	;FDk
b1:wij	ADJe
b1:wir	[56U
b1:wird	L6Z]
b1:writ	I?Mf
b1:ya	=H?h
b1:{x}	N8j:
b1:¤	FQ0_
b1:à	[A=Q
b2:#	4a"d
b2:%	FYa9
b2::	>"Mk
b2:;	/BWi
b2:and	4QRV
b2:are	HT8Z
b2:au	NX8O
b2:be	;PC[
b2:by	EAJa
b2:cliente	LJFa
b2:da	A>Am
b2:danach	CMHa
b2:dat	E@Cg
b2:de	N?PV
b2:del	a>]A
b2:di	ZK4R
b2:disdetta	mKG2
b2:door	=K>g
b2:du	<=Ck
b2:e	Bc6J
b2:een	c5GL
b2:eine	RU]?
b2:either	aMMA
b2:en	7e.T
b2:er	C=XU
b2:es	IGCb
b2:est	73eM
b2:for	6<-~
b2:in	814~
b2:is	9PMW
b2:ist	Lda6
b2:it	UD;[
b2:je	Se9A
b2:krijgt	=<Gi
b2:kunt	GCMc
b2:le	+ZUV
b2:moment	?ML^
b2:more	JCIa
b2:no	R>9V
b2:non	DW5[
b2:notice	lJ>7
b2:of	^7QT
b2:on	>F:p
b2:op	9G2p
b2:per	cFX:
b2:period	BMAd
b2:please	VeK8
b2:por	O?-b
b2:que	e=<D
b2:renew	?NGe
b2:se	.QWQ
b2:sera	@CAh
b2:si	.8W]
b2:sich	7K?l
b2:sie	IB9e
b2:te	KS>T
b2:tell	EJNa
b2:term	??Nc
b2:the	cAQ=
b2:to	3U5a
b2:u	OGaF
b2:una	[3aE
b2:unles	iKL7
b2:uns	hAH?
b2:va	NK7]
b2:vanno	H?If
b2:vengono	HACg
b2:verlängert	<KAj
b2:von	D?Kg
b2:voor	[C[?
b2:vous	:d/J
b2:we	Z@FK
b2:wij	@;Ii
b2:wordt	JKk5
b2:y	@Y9S
b2:you	M0aZ
b2:your	]0AT
b2:{x}	LJ-i
b2:¤	AX4Z
b2:à	@+N_
b2:è	29Aq
b:#	7X_G
b:%	5RLS
b:;	<NFb
b:a	TaK@
b:aan	OX7P
b:aangegaan	GLi7
b:ab	3Z;Z
b:ablauf	;JJh
b:abo	X@UH
b:about	K5:j
b:account	WT6O
b:afbetalingsplan	ADBi
b:after	4Q?a
b:again	J9Bn
b:agreement	ECj=
b:al	8;){
b:algemene	G=aN
b:alla	578|
b:alle	O;.l
b:almeno	Z@;P
b:alor	>3dD
b:als	Y04]
b:altri	<T+c
b:ander	TE?U
b:annuo	JI5k
b:année	]WJ?
b:another	<I1q
b:ante	407}
b:antelación	fB3@
b:any	RG@W
b:apply	8JHj
b:aprè	9G7h
b:are	,S,l
b:arrendamiento	FKdA
b:as	bIBE
b:ascensor	JC?f
b:así	4F:r
b:at	e//O
b:auch	NhW5
b:auf	,FbR
b:aus	;XYH
b:automatico	]I<O
b:automatisch	NK:a
b:automáticamente	MK6f
b:aux	GA4l
b:avant	0?;s
b:avanti	ZH>V
b:avez	8NZL
b:avis	i4:=
b:aviso	h7<@
b:avviene	>W=X
b:avviso	7IFk
b:back	8;?v
b:bailleur	<HDg
b:baja	]92J
b:bank	CECf
b:be	4JPa
b:been	?C/w
b:before	?LJa
b:bei	P/2i
b:betaal	NfN:
b:betal	LcM?
b:betrag	DlI7
b:beträgt	ADe@
b:bewaar	>C8p
b:bezwaar	M7Mj
b:bill	>aFG
b:binnen	.b/S
b:bis	>;;s
b:bitte	KQ;V
b:bleibt	@G;j
b:blijft	:=6s
b:blijven	B?<o
b:bond	G<Gb
b:brauchen	dC@?
b:brief	j@B;
b:c	?JFg
b:cada	:?@n
b:can	J=TR
b:carencia	DD4m
b:carri	FMDc
b:carry	@NKd
b:carta	eID@
b:carte	?4@r
b:cas	;7Dq
b:caso	a69W
b:ce	VC9X
b:certificat	HI>f
b:change	=IHh
b:chaque	aU4M
b:charg	E7Bn
b:chi	fT,@
b:ci	T]+H
b:claim	HEHe
b:client	WR7S
b:cliente	@?3k
b:cobertura	@>9r
b:come	9;V]
b:como	8;ZX
b:complaint	J@Je
b:compte	T?DY
b:comptez	F>Aj
b:comunica	lK?8
b:con	j8K@
b:conclu	BJh9
b:condition	XWR@
b:condizioni	WUZ@
b:congé	f@8B
b:conservé	DECd
b:continu	^K<I
b:contrario	oJK1
b:contrat	E=aL
b:contrato	59ZZ
b:contratto	3AbP
b:courrier	NF@W
b:cuando	<HHg
b:cuenta	=9?l
b:d	CR5a
b:da	RK0_
b:daarna	CU,_
b:dal	;;Va
b:dan	OD9^
b:danach	/9R_
b:dann	HX4U
b:dans	BT6Y
b:dat	aS+J
b:daten	D=Hh
b:de	:QQW
b:debe	eXA7
b:deberá	N=Ja
b:del	O-V]
b:della	D=?k
b:delle	jCU7
b:dem	Y7ZK
b:demande	VD<S
b:demeure	DiF9
b:dentro	6V3X
b:denuncia	O3?o
b:deposit	H>Hd
b:deposito	HG@d
b:depui	K94q
b:der	3CNf
b:derzeit	DCAe
b:des	95=r
b:descuento	Cc8K
b:desistir	HLCa
b:despué	7A<p
b:deuda	K@?g
b:deux	T6:i
b:deze	??XV
b:dice	_G9P
b:die	A?Ta
b:disdetta	l:H:
b:disdetto	aNFH
b:dispone	Fm?5
b:disposez	EaBF
b:dit	@F?e
b:doce	MIe;
b:doen	EE;e
b:doet	kDB7
b:doit	a4Ed
b:donné	gA=D
b:door	5B5u
b:dopo	40Wa
b:dos	J=?k
b:droit	>AcK
b:dura	;;cE
b:duración	;As0
b:durante	<>3v
b:durata	08q6
b:durch	=;Il
b:durée	39s5
b:duurt	;Aj9
b:défaut	QcG>
b:déjà	ECFe
b:délai	[Q*P
b:día	9EFl
b:een	c=<R
b:eerste	L=[K
b:ein	8]7X
b:eine	JgV:
b:einer	Y?BP
b:einhaltung	gHK9
b:either	dKK<
b:elke	W:8a
b:elle	^;JK
b:en	GZ/Z
b:end	TI>U
b:ends	NJ>a
b:ensuite	T@.c
b:entenderá	?MEe
b:entro	3_.T
b:equipo	F9S_
b:er	W:FX
b:es	]=a:
b:escrito	_I@C
b:ese	@I>j
b:essere	<<Fj
b:est	I.XY
b:esta	G1Sc
b:et	QH;Y
b:etwa	>IEi
b:eur	KaCF
b:euro	8MNV
b:every	?F8q
b:extend	UH=U
b:factura	8VIP
b:fall	r585
b:fare	?]CJ
b:faut	gB:<
b:fermo	GG?h
b:fin	_H@G
b:fino	7<8q
b:for	>:Rd
b:frai	>]IQ
b:free	7IEk
b:frist	ZK1O
b:from	a@<H
b:further	P^2K
b:für	G?QW
b:gaat	?DOZ
b:garanti	J;Aj
b:garantie	H@7p
b:garantía	FA:m
b:geef	<AIh
b:gegen	G7Jm
b:geht	hF=>
b:get	<CFk
b:gilt	S7]E
b:give	Y5=Q
b:go	LKCa
b:graag	OS<R
b:grati	IJHa
b:ha	3>^R
b:haben	:5Kg
b:hace	7.:|
b:had	[8=O
b:has	]9@V
b:hasta	2B@w
b:hat	X>a=
b:have	WH3X
b:hebben	7?]M
b:heeft	GaX<
b:hiermit	Ch[2
b:hire	;HbG
b:huur	7GQ^
b:huurder	I>@h
b:höchsten	=EBl
b:i	FF@a
b:ihnen	.W8^
b:ihr	^<_>
b:ihre	=H6j
b:ik	]?WE
b:im	<^=K
b:inachtnem	dI<A
b:initial	CHf=
b:innerhalb	5]>M
b:innert	Df>?
b:internet	DaX9
b:into	X=GV
b:invitiamo	NfK:
b:is	0MP]
b:ist	+^aG
b:it	SSY@
b:it's	_<4L
b:jederzeit	7FBm
b:jusqu'au	RB4[
b:jusqu'à	?ELd
b:kan	K=8b
b:kann	U=EQ
b:keep	YEa<
b:klachten	J-Et
b:kommen	aaK;
b:komt	BF>e
b:krijgt	/c6V
b:kunnen	EIEa
b:kunt	:>Er
b:kwijtscheld	M;Jf
b:können	P2@b
b:kündigung	MB3^
b:kündigungsfrist	b?5F
b:l'abbonamento	;AaK
b:la	@SG[
b:laat	[8?O
b:landlord	?WKX
b:las	IG)i
b:last	7;^O
b:laufzeit	H4f@
b:law	@AaQ
b:le	OV;U
b:least	a>=K
b:leest	9Gp/
b:lei	:?6u
b:les	1P2h
b:less	hAI?
b:lettera	dNB?
b:lettre	XH?M
b:like	LDaD
b:livraison	H3Mn
b:lo	X?*W
b:long	bMCE
b:look	JK:g
b:loopt	7CWV
b:looptijd	BHn3
b:los	1W"b
b:länger	V@DS
b:läuft	1E_N
b:maar	kH^.
b:mail	i62E
b:mancanza	a^C>
b:massimo	C@Ai
b:may	3@Du
b:me	r/08
b:mediante	fLK;
b:meet	=GAj
b:mehr	]?VD
b:meld	FA>f
b:melden	E?Hg
b:member	aIGC
b:meno	cKF?
b:merci	VaF>
b:met	S8CT
b:mezzo	kME6
b:mindesten	F@Cd
b:minimum	7>aI
b:minsten	Z<7R
b:mismo	O=XN
b:mit	TL(X
b:moet	XV?L
b:moin	W43[
b:moment	2GIm
b:momento	/GFp
b:month	<KHi
b:more	F@Bh
b:muss	^:>M
b:must	^O;J
b:más	H44p
b:máximo	@CAf
b:médical	FI?f
b:mínimo	P?^D
b:nach	%Q5i
b:nada	T;DZ
b:ne	W7OS
b:net	Ak2;
b:neue	>GCi
b:new	1<aT
b:next	PG=Z
b:nicht	jDBC
b:niet	]O1M
b:no	h<AG
b:noch	U<KW
b:nog	.a*V
b:noleggio	@E^I
b:non	US?L
b:nos	aR;G
b:nosotro	<EO_
b:not	]Z:B
b:notice	o;6:
b:notificación	aJJB
b:nouveau	9G;n
b:nouvell	HLAd
b:nuevo	E=@l
b:numéro	I@[P
b:nur	MFaE
b:obra	C>8l
b:oder	^S?E
b:of	S<^H
b:off	;/]^
b:oggetto	EEn2
b:ogni	;D0w
b:ohne	AY.a
b:oltre	>UBY
b:om	>P3a
b:once	@6Bq
b:ons	Y9YE
b:onze	D4VV
b:ook	9;9s
b:op	@>Gf
b:opnieuw	BJ<k
b:oponerse	lML3
b:opzegg	ZK?O
b:opzeggen	l>;;
b:opzegtermijn	Q98W
b:or	YWU@
b:otro	aA4O
b:ou	IM7]
b:our	;XKW
b:out	BBAf
b:over	4F3t
b:overeenkomst	8IgB
b:pagamento	Bh?=
b:pagare	JaEB
b:pago	BaAF
b:paid	GbBE
b:paiement	?PAU
b:par	jJ1E
b:para	n:*F
b:part	Z@;P
b:parte	::[Y
b:parti	eJH>
b:partir	T=<a
b:party	aXK>
b:parviendra	D?Ih
b:pas	T6PR
b:pasado	H@Je
b:passé	Dd;K
b:pay	J@He
b:payable	HsD,
b:payment	AT@Q
b:pec	kD;=
b:pendant	<6?p
b:per	a4KQ
b:periode	RI9_
b:periodo	/BO]
b:permanencia	9Cl;
b:período	ALIc
b:petit	OF8e
b:peut	49Cz
b:piano	D@=g
b:plan	GC?d
b:plazo	MOm2
b:please	?oB@
b:plus	R0IZ
b:podrá	6:Er
b:poi	C@SY
b:policy	=CaM
b:por	P8YN
b:possible	;GAk
b:possono	>BKc
b:pour	G@VT
b:preaviso	dAB?
b:preavviso	OA5a
b:presente	AN<a
b:prezzo	=FM^
b:prima	??Na
b:primero	HBAf
b:prorroga	TH7Y
b:préavi	p5%@
b:prévenir	4FDn
b:prórroga	eGHC
b:próximo	Ze==
b:pued	7BAn
b:puede	@7@n
b:può	9R9a
b:qualsiasi	:JHg
b:quando	5ABp
b:que	a1OP
b:queda	2;^M
b:qui	a9W?
b:raccomandata	g[D4
b:rate	Y=3^
b:reach	Y^L>
b:rechnung	?eE@
b:recibo	BY=R
b:reclami	J?Fa
b:recommandé	vIG)
b:recommandée	hIC7
b:reconduction	NB<_
b:reconduit	aG5U
b:recour	E>Ie
b:remain	?K?m
b:rendez	??Ih
b:renew	YH7Z
b:renewal	6GHl
b:renouvelé	RK9Z
b:renovado	ZK>O
b:rent	=Q=d
b:rental	@IId
b:renueva	[I8Q
b:repart	OJ5d
b:report	C>Kf
b:resta	CG=k
b:reste	H?Ef
b:return	J7El
b:ricorso	I5Bo
b:rien	A::m
b:rinnova	QL:[
b:rinnovato	;MEg
b:rinnovo	XE6U
b:rinuncia	gLF;
b:roll	TG-c
b:règlement	M_Z8
b:réception	fHJ<
b:réclamation	I>Eg
b:résiliation	oEB1
b:s	^@9P
b:sagt	dLJ<
b:salvo	tED/
b:same	iLD8
b:sans	6M>e
b:sarà	I6Dj
b:sauf	nA?:
b:scadenza	PG=a
b:schriftelijk	n5D>
b:se	IACa
b:seit	FA@i
b:selbst	=JVS
b:senza	HJ<d
b:sera	C51r
b:serve	aNH@
b:service	EECg
b:servicio	_7BR
b:setzt	RK?Y
b:shall	>KEf
b:should	D9Hn
b:si	b:BO
b:sich	P83j
b:sie	aM'O
b:sigue	aH3M
b:sin	@9Bl
b:sind	1HRa
b:siniestro	C9:l
b:so	a9>K
b:sofern	aLIA
b:sola	D>Ej
b:solito	JBFb
b:solo	fB@@
b:son	a3;K
b:sono	9SbA
b:sont	2[9T
b:sous	;T<Z
b:souscrit	JMaA
b:spese	?^CN
b:stand	F=@h
b:stilzwijgend	YH-Y
b:stop	aFGC
b:stoppen	aEY9
b:su	H6M]
b:subject	D?7j
b:successive	;K8n
b:suo	CC8m
b:sur	M3@a
b:suspension	CICd
b:take	=+Ov
b:tard	Z?CN
b:tegenbericht	ZJ@Q
b:telken	[A(Z
b:tell	M7Ha
b:ten	OQ?U
b:tenzij	l@C;
b:term	.Mp8
b:termijn	b?QE
b:terminat	dMM=
b:termine	RZ0K
b:terug	M5Ll
b:than	K=;e
b:thank	LL@b
b:that	,_DV
b:the	V=LR
b:then	RE/c
b:they	;B?o
b:this	B;Eh
b:ti	@E=i
b:tiene	1H8l
b:time	M]=L
b:toch	M<Ad
b:tot	G97k
b:tous	L@Eh
b:tout	34>w
b:toute	a:AN
b:trascorsi	D3Aq
b:tu	aAg5
b:tutto	=6R_
b:twelve	@HYN
b:tácitamente	BL7n
b:término	GIcA
b:uiterlijk	[C=O
b:um	TU;S
b:un	^S@E
b:una	]%KS
b:und	ZI.W
b:under	=ELa
b:une	[5UO
b:unles	~P?#
b:unpaid	J]=J
b:uns	p3:=
b:unter	gFK:
b:until	RH?X
b:upon	KG?^
b:us	a;4U
b:usted	QX6M
b:uw	26Jg
b:va	YC-a
b:vale	1*aQ
b:vanaf	WE;V
b:vanno	C=>n
b:vanzelf	CBbB
b:vast	?DaD
b:vencimiento	>h=B
b:vengono	HACg
b:verhuurder	5HDk
b:verlengd	]FU?
b:verlängert	UF9a
b:verlängerung	0HCs
b:vertrag	A@YV
b:vez	B9Dp
b:via	??XQ
b:vigencia	RBg8
b:vigente	=D:m
b:vincolo	?EZL
b:volta	=G8q
b:vom	;<Jg
b:voor	F6WS
b:voortgezet	OK9a
b:vos	;8Jk
b:votre	_"g7
b:vuole	kD<6
b:wait	HH:j
b:was	@8TV
b:we	Z-+^
b:we'll	6]PM
b:weer	MA2l
b:weitere	=HCi
b:wel	aEGD
b:wenn	eTB>
b:wer	M=:a
b:werden	EADf
b:which	6FTZ
b:who	RG>[
b:wie	JQ2^
b:wieder	F@:h
b:wil	aX?A
b:will	<G7l
b:wir	;a?W
b:wird	ScO;
b:wish	bLJ?
b:with	6>Ph
b:within	:V<Z
b:worden	?B<l
b:wordt	@JI_
b:would	[K@M
b:writ	u>G1
b:written	iJJ8
b:wurde	6EbH
b:ya	GG;g
b:year	cDAD
b:you're	>EbD
b:your	E<jD
b:zahlung	@ZHL
b:zeggen	GB;a
b:zij	;K>j
b:zijn	Ud?@
b:zit	AF=k
b:zonder	NG<^
b:zu	97<r
b:zum	a<;H
b:{x}	V:D^
b:¤	:]DR
b:à	[e/E
b:è	@HOa
b:écrit	X=ER
b:été	?=aJ
b:être	H8El
bb:# #	@8YU
bb:# %	:SMP
bb:# and	A;YP
bb:# de	FAe?
bb:# die	BJg:
bb:# if	NdL=
bb:# per	FW?V
bb:# {x}	J8:o
bb:# ¤	;_AN
bb:. #	8QTU
bb:: #	F4]O
bb:: {x}	2<1{
bb:a further	1a3X
bb:a los	>(<~
bb:a mezzo	kME6
bb:a été	AFbF
bb:after that	;KLg
bb:al {x}	?K9i
bb:and renew	UJ?W
bb:and you	=IHh
bb:art .	N6PY
bb:at least	a>=K
bb:automática por	AMEb
bb:automáticamente por	EL7l
bb:avec un	<]ZE
bb:avis de	c:=B
bb:aviso de	V>AS
bb:bail est	XNY?
bb:be return	LALc
bb:bedrag binnen	MgL9
bb:bei uns	eCG@
bb:bij de	L9Gi
bb:bis {x}	VF7[
bb:cas de	@BGg
bb:caso di	EDCa
bb:con preavviso	JG:^
bb:con raccomandata	^aM7
bb:con una	iCa/
bb:conclu pour	DKg:
bb:condition de	a]D<
bb:congé donné	dKD>
bb:contract ends	EMDc
bb:contrario con	hML7
bb:contratto si	HL9d
bb:dans les	>Z>S
bb:de baja	[@9L
bb:de eerste	@>[K
bb:de factuur	M6Kk
bb:de la	9QbD
bb:de las	aLEI
bb:de los	@T?S
bb:de moin	AG@e
bb:de no	faI2
bb:de nous	X_H:
bb:de overeenkomst	=KdE
bb:de régler	NaN>
bb:de votre	HLCc
bb:del {x}	EH7l
bb:dentro de	:X6T
bb:despué de	CCBh
bb:di disdetta	iGG6
bb:donné par	eJG<
bb:duración de	FJh8
bb:durata :	AEj5
bb:durata di	BGo2
bb:délai de	]P/J
bb:een termijn	iA=E
bb:einhaltung einer	cLL=
bb:el plazo	>[3P
bb:el servicio	a7EX
bb:el {x}	32Ta
bb:en cas	E@Gf
bb:en demeure	IgJ:
bb:en el	CR:W
bb:en la	QA?T
bb:en los	=fC?
bb:en un	=6=p
bb:en wordt	PM=[
bb:ends on	BLCe
bb:er nicht	e@IG
bb:er verlängert	CMEa
bb:es de	=CVU
bb:es por	HLf:
bb:est de	]A5I
bb:euro #	II7a
bb:extend by	<KAj
bb:for a	9CaJ
bb:for another	FK6h
bb:for successive	<L;l
bb:for the	3A@t
bb:for up	JGCd
bb:for {x}	bIEC
bb:frist von	[N:J
bb:from you	iFI8
bb:garantía de	LJ@b
bb:give you	.8Ax
bb:ha durata	GLc=
bb:haben sie	C;El
bb:het binnen	@OCX
bb:if you	9/^_
bb:il contratto	;E^N
bb:il {x}	E<d@
bb:in caso	EEDa
bb:in writ	n>H8
bb:inachtnem van	dI<A
bb:innerhalb von	9Y?P
bb:is extend	<KBi
bb:it is	@TBY
bb:it will	DMGc
bb:it's been	EF<i
bb:jederzeit mit	-GBs
bb:jeweil um	RL>[
bb:jusqu'au {x}	RD5Z
bb:krijgt u	B6Fp
bb:kunt u	@BHk
bb:können sie	ECKc
bb:la cobertura	CEBh
bb:la prórroga	mLK3
bb:laat het	]:FM
bb:las obra	DB9i
bb:las part	kMI5
bb:laufzeit bis	^E8S
bb:le bail	:LS^
bb:le délai	RG:X
bb:le préavi	gH?;
bb:le {x}	X3^F
bb:less than	iKJ9
bb:lettre recommandée	gJC8
bb:lo contrario	eNN:
bb:los primero	HBAf
bb:länger als	:BFh
bb:mehr als	<DIj
bb:membership runs	HNGa
bb:merci de	VbI;
bb:met inachtnem	dI<A
bb:moin de	7?<o
bb:momento con	?JKb
bb:more than	DACk
bb:must be	A7Gq
bb:must give	AIHb
bb:más de	=>:r
bb:nicht mehr	cK[7
bb:nicht mit	mLI3
bb:not less	hKJ:
bb:o pec	iIK7
bb:of your	7JNe
bb:om de	A@9g
bb:on the	JM<e
bb:on {x}	3DXV
bb:op de	RE2c
bb:op met	OH?W
bb:op {x}	=;Pb
bb:paid within	MfN9
bb:par lettre	dLH9
bb:par écrit	_=GL
bb:party give	aMMA
bb:pay within	LCJa
bb:payable within	LjI6
bb:per altri	4@/w
bb:per {x}	KH<b
bb:period of	2OUT
bb:periodo de	BI6n
bb:più di	A92t
bb:plazo de	?S(a
bb:please pay	LbL>
bb:plus de	?5:s
bb:por otro	DH?e
bb:preaviso de	eFJ:
bb:preavviso di	WE;R
bb:prorroga por	OJ<a
bb:préavi d	=LJe
bb:préavi de	ZE?L
bb:préavi est	XH=N
bb:può essere	C?Hj
bb:que no	[A@S
bb:raccomandata o	dKK;
bb:reconduit pour	LL@^
bb:rendez vous	FEJa
bb:renew for	KI5h
bb:renew unles	gLM9
bb:renovado por	@NDe
bb:repart pour	BK9k
bb:rinnova di	NM@[
bb:runs until	@MDh
bb:salvo disdetta	aON?
bb:se ha	=F6o
bb:se non	V=AW
bb:se prorroga	QH6a
bb:se renueva	TJ9X
bb:sera reconduit	EMEb
bb:setzt sich	BL@g
bb:si rinnova	JL:b
bb:sich um	KI8c
bb:sie können	X>KR
bb:sont conservé	HGHa
bb:stilzwijgend verlengd	FK:c
bb:successive period	@L>h
bb:suspension possible	ELFa
bb:telken met	OG;a
bb:tell us	A8Jl
bb:term :	CjJ7
bb:term of	ABl8
bb:termijn van	cA6L
bb:termine di	MO5X
bb:the contract	ENJa
bb:the last	@B9p
bb:the renewal	7KJj
bb:to be	8UDY
bb:to us	bELB
bb:to you	;R>[
bb:tous les	L@Eh
bb:tout moment	:JJd
bb:tácitamente por	BL7n
bb:um jeweil	>J?g
bb:um {x}	cMK;
bb:un plazo	LS5V
bb:una antelación	oIB2
bb:una vez	EDFg
bb:und ist	;^JP
bb:und verlängert	@MDd
bb:unles either	aMMA
bb:unles you	nLL2
bb:unpaid for	MKCa
bb:unter einhaltung	gHK9
bb:until {x}	SK?V
bb:up to	?U<W
bb:van de	<9-t
bb:van een	aLI@
bb:verlengd met	4LaM
bb:verlängert sich	IH8g
bb:verlängerung um	?KGe
bb:vous avez	@S?W
bb:vous disposez	EaBF
bb:vous parviendra	D?Ih
bb:we may	AILa
bb:we need	rJK.
bb:wenn er	[?JP
bb:wieder für	;FDk
bb:wordt stilzwijgend	IM:a
bb:writ within	E=Mj
bb:y a	@C6n
bb:y se	MA=^
bb:you give	bLM?
bb:you have	IR5a
bb:you may	@MNb
bb:your account	PP;U
bb:zahlbar innert	MaL>
bb:{x} ;	JE:_
bb:{x} and	AFIc
bb:{x} con	A:j<
bb:{x} danach	@L?h
bb:{x} de	2JHp
bb:{x} e	LG.h
bb:{x} en	?B.v
bb:{x} et	XF/a
bb:{x} kündigungsfrist	aK>G
bb:{x} pour	Baa9
bb:{x} salvo	iMK7
bb:{x} se	ZM[=
bb:{x} und	UJ;X
bb:{x} unles	sKJ-
bb:{x} y	4B9t
bb:¤ #	MU@T
bb:à la	D<Ff
bb:à tout	@KK_
bb:è di	HHd>
f:!	aCTB
f:#	@LRU
f:%	><Hd
f:.	ECLc
f:?	0:Z^
f:a	;nPA
f:aan	P]4P
f:ab	=TRV
f:abbuchung	>Ad@
f:aber	Y;@P
f:ablauf	4<aN
f:abonnement	886o
f:account	4W]L
f:after	?[OL
f:again	Qd[5
f:agreement	cFAD
f:ahí	?Y[C
f:al	=^SJ
f:all	a]E@
f:alleen	WA@S
f:almeno	EICc
f:also	:ALa
f:altri	UC>]
f:am	b8BN
f:an	O/-m
f:anche	?3*|
f:anno	KBGa
f:annual	8O>d
f:annuelle	aGR=
f:année	Q>NT
f:another	?BdB
f:ante	9GS[
f:anticipación	F<Ra
f:any	=[9U
f:app	f8<K
f:are	=MN[
f:arrêter	ABe>
f:as	7Vj8
f:assureur	A??j
f:atentamente	=A3p
f:au	BJBa
f:auch	V8Na
f:aussi	ABHd
f:avant	S6aF
f:avec	9=Lf
f:avez	5;ZT
f:año	@H;l
f:b	XL8T
f:back	KE<b
f:baja	R@TO
f:balance	U@@a
f:bank	LP>Y
f:be	?aIM
f:before	;=UV
f:beginnt	BC>g
f:bei	K];N
f:bescheid	<E7m
f:betaalt	BfU;
f:betal	99@s
f:bien	I=9c
f:bij	E2#|
f:binnen	S=VP
f:bis	GQ8a
f:bitte	CT+a
f:bleibt	[U6M
f:blijft	JU:Y
f:bonne	M>9_
f:buon	FF:i
f:but	@UCV
f:by	;57y
f:c'est	DVb<
f:cada	V1ZO
f:call	e9>@
f:cambia	AHh:
f:can	9bMH
f:can't	@WGT
f:canone	[A9W
f:card	E,Lv
f:casa	^?5J
f:ce	TaT<
f:cette	?HPa
f:change	BLFd
f:charg	@AYU
f:chat	i?D<
f:che	?RE[
f:chi	2;Hg
f:chiuso	DIFd
f:ci	D45t
f:claim	DQ:Y
f:client	=a9P
f:cliente	P6PZ
f:clos	NG=a
f:cláusula	I<Fd
f:code	YgB8
f:come	>:XY
f:compagnia	RW?T
f:comunidad	HA=i
f:con	=TRQ
f:conforme	DD?i
f:consommation	KJDb
f:consumer	?HZN
f:continue	TE@X
f:contract	@DZL
f:contrato	>BKa
f:contratto	=N^M
f:copie	U;Db
f:cordiali	;;aT
f:cour	aQ?J
f:cover	GbDC
f:cualquier	QD@V
f:cuenta	9R3a
f:cuota	a8=N
f:cure	[I8_
f:customer	J[>T
f:d	4SKW
f:d'hiver	7BHm
f:daarna	YZd2
f:dag	>Q8g
f:dalla	Z[]8
f:dalle	PC?a
f:dann	MR8X
f:dans	:XaB
f:dass	AIDf
f:date	ID=e
f:debit	PkL;
f:del	<7U_
f:della	09bN
f:den	XF0X
f:derecho	G<Fg
f:des	>XGV
f:despué	Ea_>
f:deuda	PfE8
f:deux	@CTa
f:deze	-ELj
f:diciembre	P3La
f:die	O_2O
f:dies	DcJA
f:direct	PkL;
f:diritto	AQ8c
f:disdetta	C@bE
f:do	;ad8
f:don't	^5RD
f:donné	]<UM
f:dopo	]Q4L
f:dos	];a<
f:dossier	a<N]
f:drop	?UA]
f:due	EhIP
f:durante	9F[W
f:durch	<Z>P
f:durée	N6M_
f:dès	>ASd
f:défaut	XmI/
f:délai	GS>V
f:día	Q6bD
f:e	IlM<
f:een	OV;R
f:ein	Uc6C
f:einde	9JKb
f:eine	;P:b
f:einen	OI>_
f:elle	@HYQ
f:ende	E8dG
f:ensuite	A^f2
f:er	RGh?
f:es	]Y?E
f:escrita	GFBb
f:escrito	B<h>
f:ese	D[d6
f:essere	?BGk
f:est	_XM=
f:esta	a^T4
f:está	@q=2
f:eur	1j[8
f:euro	L_T@
f:even	AY7S
f:expir	KJaA
f:factuur	9?[Z
f:faire	B@Ib
f:fee	>UAW
f:fees	:XRW
f:fermé	QB=a
f:fianza	HC>b
f:fin	P6ZL
f:finish	P<5h
f:fino	];MM
f:firma	Q;TV
f:first	;>[O
f:fixed	LW8Y
f:foto	F>If
f:frai	/f5R
f:free	EB?e
f:freundliche	ZI@M
f:freundlichen	AFGe
f:from	H8[N
f:gaat	eST;
f:garanti	CKDa
f:garantie	WY=H
f:geen	X/.o
f:gegen	I_:J
f:geht	Ba8Q
f:gekündigt	=9WV
f:geld	?@8l
f:geldig	PH7a
f:genügt	aGa9
f:gesloten	G<?p
f:gilt	^L[>
f:gli	C]=S
f:grati	:R1_
f:groet	b5>E
f:grüßen	AFGe
f:h	4MFf
f:ha	=0Bq
f:haben	70Xa
f:hai	=CcF
f:has	HA-o
f:hasta	8PXZ
f:hat	7Z<[
f:have	G1UX
f:hay	U?IV
f:hebben	AJ9b
f:heeft	XS2[
f:het	"Qaa
f:hoeft	[=OJ
f:huurder	<KW]
f:if	@]6X
f:ihnen	A6Gg
f:ihr	a87O
f:ihre	PBaF
f:il	JCi@
f:importo	E7Ed
f:instalment	F]Z>
f:insurance	I>Ad
f:invoice	L/Ds
f:it	=Sj>
f:iva	Q95k
f:jahr	Ve?<
f:jeweil	SCa?
f:junta	C<YR
f:jusqu'au	f.QB
f:kan	@EHc
f:kann	?4=s
f:kantoor	G>Al
f:karte	L?7e
f:keep	;MUS
f:keer	9ABk
f:keine	8<Y_
f:klachten	<<Ua
f:know	=ZYG
f:kosten	DSaC
f:kostet	9BFh
f:krijgt	;D6l
f:kunt	>=YV
f:kündigen	>?Of
f:kündigung	g?G@
f:kündigungsfrist	4Ef>
f:l	GZ;R
f:l'avance	J[_;
f:la	Fa?U
f:laatste	7Dh<
f:las	4TM[
f:lassen	LGEa
f:last	Q=6e
f:late	IJ@e
f:le	>KVR
f:leave	=FYP
f:lei	?<bG
f:les	1[7a
f:lettre	OLa@
f:ley	>V3c
f:lieu	D?Eb
f:lo	J_>L
f:loopt	8[h7
f:los	N@]L
f:lot	KV@S
f:ltd	ABId
f:m	L4P^
f:ma	_S5V
f:maar	DD<j
f:mail	^8QE
f:manutenzione	[@<U
f:may	[V?I
f:me	b?DG
f:melden	=aJL
f:merci	>J2j
f:met	?aVI
f:mijn	OBBb
f:mindestlaufzeit	@Jf>
f:mit	4MYU
f:moet	DU=Z
f:moin	FDaK
f:mois	V=PU
f:moment	T9KX
f:monitor	aJCD
f:mora	KfF:
f:multa	Na<C
f:must	J]^;
f:más	V^W:
f:même	[=TM
f:n'avez	DLaD
f:nach	AQ=Y
f:nada	R<YG
f:name	;PE_
f:ne	Mia-
f:need	A=<p
f:nel	DA8l
f:new	I@OX
f:nicht	W@QO
f:niet	N?RS
f:noch	AY8Q
f:nodig	JI?c
f:nog	f;Z8
f:non	8VQO
f:noth	I7Nc
f:nous	HJbF
f:nouveau	7>[S
f:novedad	HG?f
f:nuevo	HH?c
f:number	:JRT
f:nuovo	G<;g
f:o	0]EX
f:oder	?da7
f:of	I/Q_
f:oficina	>DWS
f:ogni	IEEa
f:om	aZ>=
f:on	KSf:
f:one	]<e7
f:ons	W;C]
f:onze	WV6N
f:ook	V[.L
f:op	3C[W
f:open	<4YW
f:opzeggen	Y>b>
f:opzegtermijn	RKh7
f:or	ZT9J
f:ore	@IHb
f:otherwise	aK];
f:otra	C4aS
f:otro	X6VM
f:ou	?Y.^
f:our	IX6W
f:out	T@[H
f:over	6LPZ
f:overeenkomst	L?Q^
f:owner	8PJ_
f:paga	A[6Q
f:pagamento	a]<B
f:pago	>Q7a
f:paid	I,:z
f:para	NC7b
f:park	AO=a
f:part	W/TQ
f:partir	:2Od
f:pas	K^X<
f:pass	A=Bd
f:passé	ON:Y
f:pay	;;Lf
f:payment	^G>O
f:pec	Cag5
f:per	5AT_
f:period	==aO
f:periodo	9:k:
f:período	LLc>
f:peut	9IJd
f:più	+b=P
f:place	@]<N
f:plan	>@Pa
f:plazo	K^7P
f:please	?DaM
f:poi	A^:N
f:polizza	AO;[
f:por	E8VX
f:possible	AA=j
f:pouvez	IDGa
f:precio	7>Ao
f:presente	.YPP
f:prezzo	R<DY
f:prij	;G]J
f:prima	7MFb
f:prix	]D]<
f:prorroga	D=_I
f:prueba	P@8e
f:próxima	]>=N
f:puede	;6Ob
f:put	<GBj
f:può	SK>X
f:qr	:a9R
f:quand	?B@k
f:quando	UDa=
f:que	FDj?
f:queda	HX9U
f:quedamo	cKL=
f:questo	]Qb7
f:qui	7?Ih
f:r	EX@S
f:rata	>6Dh
f:recesso	I?Dc
f:rechnung	NK>]
f:reclami	@HQ[
f:reconduit	RCc;
f:refundable	@DSY
f:remain	QbS:
f:remise	O=E[
f:renew	>A;i
f:renewal	]R?J
f:rental	E@Aj
f:reply	;CSU
f:resta	>>>p
f:reste	JBaC
f:revisión	X<FO
f:ricevimento	7HT]
f:ricorso	Fga4
f:rien	?IbF
f:rinnovo	aIg.
f:roll	GGi7
f:rule	aAS>
f:résiliation	T:^H
f:s	WE8[
f:saludo	@HGe
f:saluti	Z2TI
f:same	KDn2
f:sans	IP/]
f:scadenza	9:RT
f:schriftelijk	8=^Q
f:sconto	8>8s
f:se	2gKL
f:seguro	F=1p
f:sein	=<<p
f:senza	AV@X
f:service	VcV9
f:servicio	XaW:
f:si	4JTW
f:sie	+IGf
f:sigue	a@FQ
f:sin	DB6m
f:sind	YJd8
f:sinistro	KK:e
f:so	81Bm
f:son	AFbE
f:sono	]W<B
f:sont	cSHA
f:sous	=BVY
f:spese	FrE.
f:spätesten	<NPS
f:staat	QW9Q
f:stilzwijgend	LCaA
f:stop	<[BQ
f:sua	E9Cl
f:successivo	IaDE
f:sul	EE7m
f:suo	L>=l
f:sus	W<:P
f:suspendue	CaBG
f:t	:BXS
f:tacite	aMY9
f:tacitement	SIa:
f:take	LP@V
f:tale	NgL8
f:tard	8FZP
f:tarjeta	HDaE
f:te	WI:Z
f:team	FI=c
f:tell	FFe?
f:tempo	=AAi
f:ten	C=SW
f:tenzij	AIcA
f:term	HAaE
f:terme	E=SR
f:termine	=aRD
f:tevoren	;FL^
f:textform	<C]U
f:than	<[DS
f:thank	KH>^
f:the	Ia[>
f:then	<]c8
f:there	@C9q
f:thing	HDIb
f:ti	1X0a
f:tiene	F4Hd
f:tient	J>Gg
f:time	5PVQ
f:to	;EP]
f:toute	AQ<_
f:tutti	?DIb
f:u	PI=^
f:uhr	a46]
f:uit	SeE<
f:uiterlijk	0?Qc
f:um	]Dh7
f:una	A8XX
f:und	4N1m
f:une	DAGc
f:unit	CA:n
f:unles	JIi7
f:unpaid	KeE=
f:uns	X;PP
f:up	AOaE
f:us	E?gC
f:uur	B]=I
f:va	[U>J
f:van	G?SW
f:vanaf	;N8m
f:vanno	8EPa
f:vencimiento	K8ZO
f:vengono	W@EP
f:verlengd	:CPb
f:vertrag	VaR;
f:vez	I8Di
f:vi	IR@]
f:via	5=.y
f:viene	7G>p
f:vol	A=P^
f:volta	LbI?
f:vom	D^@N
f:von	?K_H
f:voor	MLeA
f:voorwaarden	?9N^
f:vor	W=NQ
f:vorher	?aJE
f:vos	RRd4
f:votre	]>9Y
f:vous	;XZK
f:vriendelijke	@DGd
f:we	?RXL
f:we'll	V>UK
f:we've	aDh4
f:weer	XV@L
f:weiter	aCa;
f:wenn	??XW
f:werden	Q6Na
f:weten	@:WS
f:which	@WVK
f:who	DS;_
f:wie	Y[:R
f:wieder	fFD;
f:wij	jOB>
f:will	:iFM
f:wir	@LMZ
f:with	NN*a
f:within	C8Mc
f:without	FcG@
f:worden	EF6f
f:wordt	5[QW
f:would	HO:a
f:wurde	E;Hk
f:y	6]g7
f:ya	:=Kk
f:year	ADbC
f:you	BIdE
f:you're	dIZ9
f:ze	D<aL
f:zelf	:??m
f:zijn	L4RW
f:zit	aEc:
f:zugang	V9H^
f:{x}	MCaI
f:ça	MUa@
f:è	WTU@
f:été	DF@b
f:être	>AFh
f:über	<SJV
ff:! !	^=EO
ff:# %	><Hd
ff:# .	;XKR
ff:# a	?F]L
ff:# eur	0e[<
ff:# euro	FaKG
ff:# h	5N7k
ff:# il	[L?M
ff:# incassokosten	MaMA
ff:# uhr	a?7S
ff:# y	@He?
ff:# {x}	^<2Q
ff:# ¤	WS@O
ff:% p	<6XM
ff:: .	4I8m
ff:: il	d99K
ff:: la	EaID
ff:: le	D6Qg
ff:: {x}	JFs.
ff:; in	H?VY
ff:; la	OD>a
ff:a #	3YHT
ff:a .	<3XN
ff:a las	6c8I
ff:a los	::cE
ff:a partir	D;UV
ff:a su	RT7T
ff:a {x}	>]5U
ff:ab {x}	9?ZU
ff:after that	OaT>
ff:after {x}	>@O_
ff:al {x}	W0LX
ff:alle #	W?/g
ff:am {x}	a=AT
ff:an .	BM@a
ff:ante del	G7Vb
ff:any time	>XHS
ff:at any	:WGX
ff:au plus	??@j
ff:au {x}	2U9a
ff:avant le	C>N_
ff:before {x}	KJ@d
ff:bent u	ZZ<H
ff:betalen .	H?Gc
ff:binnen {x}	@AYT
ff:bis #	GB7n
ff:bonne année	EDFc
ff:cada {x}	a=IO
ff:can be	DJIc
ff:chiuso il	EJHa
ff:con la	S9YT
ff:con {x}	=.X]
ff:contratto si	LT^?
ff:cordiali saluti	<EaP
ff:dal ricevimento	7HT]
ff:dal {x}	P@KY
ff:dalle #	PC?a
ff:dan bent	_aL7
ff:dans les	@b@H
ff:date .	I/Er
ff:date :	AlJF
ff:days .	?KWT
ff:de antelación	BEDa
ff:de anticipación	F<Ra
ff:de dag	?SC]
ff:de las	R5ZN
ff:de los	eA>I
ff:de una	QF=_
ff:de usted	aaH9
ff:de votre	aE]:
ff:de {x}	C4>n
ff:del contrato	I8Aj
ff:del {x}	3DDj
ff:di {x}	J;VR
ff:direct debit	PkL;
ff:doet u	aWX<
ff:du code	KaIB
ff:du {x}	3V7^
ff:durante {x}	9F[W
ff:e il	Ua@K
ff:e le	IB>a
ff:el {x}	cM3Q
ff:en cour	a0@Q
ff:en la	S58f
ff:en {x}	KT4W
ff:ende der	6>bL
ff:ese día	ICe<
ff:est à	O@SQ
ff:finish on	RH<^
ff:fino al	]<ML
ff:for a	@WNN
ff:for you	[D^>
ff:frai de	EkE9
ff:freundlichen grüßen	AFGe
ff:h .	JDIa
ff:have to	;AN]
ff:if the	UC8]
ff:if we	S@VM
ff:if you	CT,c
ff:il #	e@6U
ff:il canone	UA:a
ff:il contratto	FXc9
ff:il se	IHl4
ff:il {x}	A8aT
ff:in de	b74a
ff:in der	9[SL
ff:in the	PR?R
ff:in your	=INa
ff:in {x}	X0NV
ff:is op	>_@G
ff:je in	_LT@
ff:jeweil {x}	YJc9
ff:jusqu'au {x}	j0JA
ff:klachten over	>AYV
ff:krijgt u	BN>_
ff:kunt u	D>YV
ff:l'avance .	Ka]=
ff:la compagnia	RW?T
ff:la consommation	KJDb
ff:la junta	E>[M
ff:la polizza	AO;[
ff:la résiliation	O;YP
ff:las #	=V9W
ff:las part	F8UW
ff:last {x}	GEEd
ff:le contrat	ER;_
ff:le service	L_Z<
ff:le {x}	E-Na
ff:les {x}	@bNF
ff:lieu le	GB>h
ff:los {x}	Oa_8
ff:m .	=<WY
ff:melden .	CaW>
ff:met een	TA<_
ff:met vriendelijke	@DGd
ff:met {x}	AUg:
ff:mit der	>CDi
ff:mit freundlichen	AFGe
ff:must be	U^X=
ff:nach der	>8Fo
ff:nada .	I@NX
ff:nicht .	dXM9
ff:nicht mehr	CI?i
ff:niet ?	FK7i
ff:niet op	@4An
ff:non deve	J8Kb
ff:not for	KJbA
ff:nous vous	4>Li
ff:of {x}	CHCf
ff:ohne kündigung	dGS6
ff:on a	=@?o
ff:on the	>f@C
ff:on {x}	LMaD
ff:op {x}	7"jI
ff:par lettre	JHaA
ff:par tacite	YM[?
ff:para que	CCBh
ff:pas de	>a;T
ff:pendant {x}	F@ZR
ff:per il	Yb:=
ff:plus tard	<LAd
ff:por escrito	C<eA
ff:por otro	GKaB
ff:pour {x}	^6WG
ff:prima .	@?Ka
ff:può essere	AHKd
ff:que no	DA>m
ff:que vous	HBf=
ff:reconduit tacitement	ZLY@
ff:roll on	IIe;
ff:salvo que	Iaa8
ff:se la	G<Ch
ff:se non	=[RL
ff:se prorroga	D=_I
ff:se termine	C=TP
ff:seguro de	KA=d
ff:si la	FD?g
ff:si no	Da;P
ff:sie nicht	KL6a
ff:sie sich	DGHc
ff:sie uns	B@?l
ff:sous {x}	>ER^
ff:tacite reconduction	YM[?
ff:tale termine	NgL8
ff:tell us	LKc=
ff:termina el	a?HH
ff:termine le	C=TP
ff:than {x}	E^?K
ff:thank you	LH?]
ff:that you	HH>h
ff:the agreement	CJHb
ff:the box	L@@h
ff:the last	>EEi
ff:there is	JJFa
ff:to pay	AHKd
ff:to the	J;VP
ff:to {x}	W=>X
ff:to ¤	KG9j
ff:tot {x}	b.2L
ff:tout moment	DCCd
ff:u het	@>M_
ff:uiterlijk {x}	9AFf
ff:until {x}	^D;L
ff:up to	8S8]
ff:van tevoren	@JAe
ff:van ¤	SJb>
ff:verlängert sich	KWb9
ff:vom {x}	8=Au
ff:voor de	H8If
ff:vous avez	6@3r
ff:vous n'avez	DLaD
ff:vous pouvez	IDGa
ff:vriendelijke groet	@DGd
ff:we have	aE=W
ff:we may	UU?M
ff:we will	KjI;
ff:wij u	SG@[
ff:wir {x}	A?Aj
ff:wird der	EBHa
ff:wird die	LT@U
ff:with the	<IAl
ff:within #	:FR]
ff:y el	@>:k
ff:y la	IfQ7
ff:you .	AHaD
ff:you may	T9MX
ff:you pay	GB<k
ff:you tell	LKc=
ff:zum {x}	IHGa
ff:{x} #	4R=a
ff:{x} .	V;HZ
ff:{x} :	L^Y@
ff:{x} ;	]S-N
ff:{x} a	A:aP
ff:{x} al	=8<u
ff:{x} auf	<@Bj
ff:{x} avant	BAe@
ff:{x} bis	>V=U
ff:{x} dalla	[a^7
ff:{x} de	1BLe
ff:{x} di	Q@[L
ff:{x} e	<<ZV
ff:{x} en	3NBj
ff:{x} et	E]a8
ff:{x} in	VQ9T
ff:{x} na	<W<]
ff:{x} no	G^?H
ff:{x} of	Q:Ca
ff:{x} opzegtermijn	KLh8
ff:{x} per	<@Oa
ff:{x} pour	I>aK
ff:{x} prima	;?Gf
ff:{x} si	S=PS
ff:{x} van	?H8l
ff:{x} voor	=BeG
ff:{x} vor	<9Na
ff:{x} vorher	?aLD
ff:{x} y	10/~
ff:{x} zum	HYZ=
ff:{x} à	55_Y
ff:¤ .	AL9a
ff:à #	79=s
ff:à défaut	[oK*
ff:à l'avance	J[_;
ff:à tout	DCCd
form:false false false	#MUg
form:false false true	&7Xo
form:false ours	,ETm
form:false true false	]G4S
form:false true true	I<N_
form:true false false	I74h
form:true false true	~92"
form:true ours	~4*8
form:true theirs	SG1Z
form:true true false	V9"a
form:true true true	~E6+
ka:after	8ZJT
ka:amount	3k,G
ka:apply	70Sa
ka:before	d8AS
ka:bill	>p9<
ka:by	=[f<
ka:can	0O8g
ka:closed	R4_E
ka:cut	PX8M
ka:dated	MbR<
ka:day	?[GN
ka:debit	X^3H
ka:deliver	'a6Z
ka:discount	K&Az
ka:dunning	6ZTQ
ka:ends	t4j%
ka:free	JB3g
ka:from	4b;R
ka:goeson	=4~0
ka:guarantee	GO/f
ka:if	;@cQ
ka:instalment	R1aJ
ka:insurance	[2<^
ka:itself	:Bt9
ka:leave	9P]R
ka:money	0DMe
ka:month	%.My
ka:must	P?UV
ka:new	?.4u
ka:not	:NU[
ka:owed	=a3S
ka:paid	7(Tj
ka:pay	9~)2
ka:period	n<b*
ka:permit	eEY7
ka:please	cK:E
ka:premium	=-<u
ka:price	?N;d
ka:received	7aQI
ka:refund	J.2v
ka:renew	I<|2
ka:rent	BGAd
ka:send	KL5a
ka:starts	5XcB
ka:subscri	WS0T
ka:thanks	RY<L
ka:trial	9<_L
ka:valid	FCdC
ka:visit	?P5b
ka:want	Y<SF
ka:we	K[?R
ka:within	Y6SP
ka:year	S=bA
kaa:after bill	KoK0
kaa:after dated	McN;
kaa:after ends	J3Jn
kaa:after goeson	ILi7
kaa:after not	@TXH
kaa:after year	DHLc
kaa:already ends	eCHB
kaa:already not	^<@K
kaa:before already	nLK3
kaa:before cancel	mNK3
kaa:before contract	fMK=
kaa:before ends	rF@6
kaa:before if	dH;A
kaa:before new	3H[a
kaa:before not	A<@e
kaa:before period	dLF<
kaa:before price	>MLa
kaa:before renew	jK>H
kaa:before tell	a@GC
kaa:before year	WB@O
kaa:before you	Q6EY
kaa:by notice	=MXU
kaa:by you	9hW:
kaa:can cancel	>IUV
kaa:can not	;GDj
kaa:can you	HDDf
kaa:cancel by	DNFb
kaa:cancel goeson	lNK4
kaa:cancel not	BELa
kaa:cancel notice	?J_H
kaa:cancel tell	9KS]
kaa:contract if	K@8b
kaa:dated bill	Fv@*
kaa:dated ends	bKH@
kaa:debit you	>ECi
kaa:ends by	5LTd
kaa:ends contract	aGW<
kaa:ends not	Z>MO
kaa:ends period	fMD:
kaa:ends rent	cLG?
kaa:ends tell	TI<R
kaa:ends year	aK]6
kaa:ends you	a-GT
kaa:from owed	J^=G
kaa:from we	5C9s
kaa:goeson you	?AGe
kaa:if goeson	9JaY
kaa:if lateby	TKa=
kaa:if not	?>]Q
kaa:if renew	L@w0
kaa:if tell	=EUW
kaa:if we	RX?L
kaa:if you	N6ZQ
kaa:itself renew	HBl5
kaa:lateby before	8EFh
kaa:lateby cancel	SF@T
kaa:lateby tell	;KYO
kaa:money year	CG?g
kaa:not before	)HPg
kaa:not by	T=TO
kaa:not cancel	6?aN
kaa:not goeson	?Ko2
kaa:not if	<GOd
kaa:not paid	?EEg
kaa:not pay	=_:J
kaa:not refund	QH>Y
kaa:not renew	4HYe
kaa:not tell	1EdH
kaa:not you	a^G:
kaa:notice tell	<CV]
kaa:notice you	gIE<
kaa:pay rent	>]LL
kaa:pay you	;TEU
kaa:period if	ZLa=
kaa:price money	MA@^
kaa:renew contract	@MEb
kaa:renew itself	GGk<
kaa:renew year	XLk/
kaa:rent before	9L?k
kaa:tell cancel	^KU@
kaa:tell not	MD<]
kaa:tell notice	OD=a
kaa:tell pay	;RFa
kaa:tell we	8I9k
kaa:unless cancel	,INj
kaa:unless tell	;JLc
kaa:want you	1E[T
kaa:we by	IfL>
kaa:we contract	SF@^
kaa:we tell	6FPc
kaa:within you	dCV:
kaa:year ends	YK]<
kaa:you already	8CYY
kaa:you before	5DQ]
kaa:you bill	<_IH
kaa:you can	7TG[
kaa:you cancel	98cK
kaa:you debit	XN5S
kaa:you deliver	LaMB
kaa:you ends	^-a<
kaa:you form	@ZVD
kaa:you from	;H>d
kaa:you if	<<Lh
kaa:you insurance	a=8W
kaa:you not	S5WM
kaa:you pay	Jg??
kaa:you premium	VA<Z
kaa:you received	F@Q_
kaa:you renew	9KXX
kaa:you tell	=D;g
kaa:you we	W:CU
kb:after	5S7i
kb:already	K1<k
kb:amount	.i>E
kb:apply	;AKg
kb:before	C;Ma
kb:bill	H~&.
kb:by	GO8a
kb:can	:45~
kb:cancel	{<&@
kb:closed	>aPJ
kb:contract	C=|6
kb:cut	>J2h
kb:dated	?OfB
kb:day	U0.c
kb:debit	?SPO
kb:deliver	O&1y
kb:discount	<l,B
kb:dunning	UC<Z
kb:form	U&j>
kb:free	,4Io
kb:from	IP<Z
kb:goeson	Z69a
kb:guarantee	;/*~
kb:if	aF@O
kb:instalment	HE'm
kb:insurance	G,cL
kb:itself	aD1[
kb:leave	X'DU
kb:money	?YKO
kb:month	NQ/W
kb:must	c3:V
kb:not	lL9B
kb:notice	j."K
kb:offer	8+_N
kb:owed	=a*X
kb:paid	:a;L
kb:pay	2~1"
kb:permit	L1aO
kb:please	Nu1=
kb:premium	;_BN
kb:price	"HIu
kb:received	La7P
kb:refund	FJ4b
kb:renew	hE"a
kb:rent	c)d=
kb:send	K2Ci
kb:starts	//eP
kb:subscri	G>aM
kb:tell	u15I
kb:thanks	LZ*V
kb:trial	77k;
kb:unless	|R/+
kb:valid	53kE
kb:want	p@>9
kb:we	]G?S
kb:week	G=aS
kb:within	5h6U
kb:year	gKJB
kbb:after by	@HNf
kbb:after ends	BHGe
kbb:after lateby	0T8j
kbb:after renew	@YD]
kbb:after we	KDIa
kbb:after you	/VTT
kbb:already renew	aN@M
kbb:already you	N9Ca
kbb:amount money	@fU<
kbb:amount pay	@VHU
kbb:amount within	EiF9
kbb:apply tell	eGJF
kbb:apply you	;U[M
kbb:before ends	"F4~
kbb:before not	^H>I
kbb:before period	PJ9[
kbb:before you	;<Nd
kbb:bill pay	KqK/
kbb:bill tell	Y;KR
kbb:bill within	=UBU
kbb:bill you	>Z=P
kbb:by already	ND=[
kbb:by not	LV@V
kbb:by notice	hK=>
kbb:by renew	TJ?X
kbb:by we	8;UZ
kbb:by you	G96k
kbb:can by	JAIf
kbb:can cancel	HDBa
kbb:can cut	E>Dh
kbb:can from	>MMc
kbb:can not	=@Hh
kbb:can tell	R:FU
kbb:can we	=CDj
kbb:can within	F.Fu
kbb:can you	R-6g
kbb:cancel can	dKH>
kbb:cancel contract	6I8q
kbb:cancel lateby	aH?J
kbb:cancel must	fEH=
kbb:cancel notice	JD8]
kbb:cancel renew	=KCh
kbb:cancel tell	pZD)
kbb:cancel you	bS=C
kbb:contract by	Y?9S
kbb:contract goeson	?ISZ
kbb:contract if	Z>BT
kbb:contract renew	@N4k
kbb:contract you	A9=l
kbb:cut can	DKDc
kbb:dated you	:6VW
kbb:debit money	FPb@
kbb:debit we	HEAh
kbb:deliver within	V;IX
kbb:ends contract	P?5^
kbb:ends if	ZI:Q
kbb:ends renew	BMCf
kbb:ends tell	XZ@C
kbb:ends we	B@Kd
kbb:ends you	F0XY
kbb:from contract	BL<h
kbb:from ends	MH?]
kbb:from you	bL4E
kbb:goeson before	aI5O
kbb:goeson by	QG=Y
kbb:goeson if	jLZ0
kbb:goeson period	]L>K
kbb:goeson you	_E<G
kbb:if bill	8O<a
kbb:if by	A]?J
kbb:if cancel	:BBi
kbb:if contract	OX^?
kbb:if goeson	aINA
kbb:if not	mQH6
kbb:if renew	sF/B
kbb:if rent	VI[@
kbb:if tell	?:X_
kbb:if want	I?>]
kbb:if we	Pa=I
kbb:if you	c6:V
kbb:insurance you	>HcI
kbb:itself if	bON>
kbb:itself period	bL8M
kbb:itself renew	]V1I
kbb:itself unless	bOM<
kbb:lateby before	2LDj
kbb:lateby cancel	b?DC
kbb:lateby you	S3YL
kbb:leave you	JJ?]
kbb:money rent	V;Ka
kbb:money send	N?La
kbb:money within	KsI,
kbb:money you	9EdG
kbb:month you	<J@h
kbb:must by	>PE[
kbb:must tell	l7>A
kbb:must we	Z?;V
kbb:must within	BGDa
kbb:new rent	8H;q
kbb:new starts	@GWQ
kbb:new we	JC=]
kbb:new you	?K<l
kbb:not before	/E?x
kbb:not can	P6=a
kbb:not cancel	k<=F
kbb:not if	O3_F
kbb:not lateby	c:=K
kbb:not new	AKAh
kbb:not paid	EaID
kbb:not pay	8nC7
kbb:not received	=_>K
kbb:not refund	D>Mf
kbb:not renew	eCBA
kbb:not send	<=Km
kbb:not tell	U@6U
kbb:not want	jCB<
kbb:not we	cVB=
kbb:not within	7LE]
kbb:notice rent	aON?
kbb:owed if	=[KO
kbb:owed you	HO?W
kbb:paid within	MfN9
kbb:pay bill	HaBC
kbb:pay by	Bg;<
kbb:pay can	HDKd
kbb:pay lateby	?YAN
kbb:pay we	>XGN
kbb:pay within	Bz@-
kbb:pay you	:p98
kbb:period if	cI>B
kbb:period not	fOL<
kbb:period unless	eKI<
kbb:permit ends	RJb:
kbb:please pay	LlK4
kbb:please within	CiD;
kbb:please you	^ZE>
kbb:price you	<U7h
kbb:received you	9g<D
kbb:renew before	TL:W
kbb:renew by	WI@Q
kbb:renew can	&KLz
kbb:renew cancel	aMLA
kbb:renew if	rI>4
kbb:renew itself	]E&a
kbb:renew not	hEE=
kbb:renew period	^I<Q
kbb:renew tell	jG?9
kbb:renew unless	xE?*
kbb:renew visit	bML>
kbb:renew year	aYF?
kbb:rent before	Paj1
kbb:rent by	VF?Q
kbb:rent if	]L5N
kbb:rent money	aHGB
kbb:send we	Q=9a
kbb:send within	;0Gx
kbb:send you	=6Dp
kbb:subscri ends	RL@V
kbb:subscri not	cIIC
kbb:tell before	[G9M
kbb:tell by	6BZU
kbb:tell cancel	GW5Z
kbb:tell lateby	P>D[
kbb:tell not	d@FB
kbb:tell we	U<0^
kbb:tell within	=@>e
kbb:thanks you	Ka=F
kbb:unless cancel	hWC1
kbb:unless tell	eKI=
kbb:unless you	pD@2
kbb:visit you	9>Gm
kbb:want goeson	8IFk
kbb:want not	aEED
kbb:want we	nH;3
kbb:want you	YW1H
kbb:we after	B@Bm
kbb:we amount	@=Dj
kbb:we before	:FSW
kbb:we by	GQ?V
kbb:we can	9?Hq
kbb:we debit	8R_G
kbb:we from	XJ?N
kbb:we goeson	6I<n
kbb:we if	GCJd
kbb:we must	jBE9
kbb:we not	Q;@]
kbb:we pay	EaDE
kbb:we please	afB2
kbb:we send	NU?O
kbb:we tell	iE@@
kbb:we within	.9?s
kbb:we you	4j6S
kbb:within lateby	<R?W
kbb:within you	W;YH
kbb:year goeson	cLH?
kbb:year if	fK?A
kbb:year tell	gID;
kbb:year we	O;<_
kbb:year you	@;4q
kbb:you after	O64m
kbb:you already	IB@a
kbb:you amount	JcJ>
kbb:you apply	F:T^
kbb:you before	H6eF
kbb:you bill	?g@B
kbb:you by	D?=m
kbb:you can	:/9y
kbb:you cancel	eJ2C
kbb:you contract	=Cp>
kbb:you cut	<9?r
kbb:you dated	P_6I
kbb:you debit	=6aT
kbb:you discount	@;6o
kbb:you ends	F3-n
kbb:you form	>Ds.
kbb:you from	N9>c
kbb:you goeson	U?MS
kbb:you guarantee	@=N_
kbb:you if	7WNT
kbb:you instalment	@U>W
kbb:you insurance	V@TK
kbb:you itself	;?ZV
kbb:you leave	b;DF
kbb:you money	@NF[
kbb:you must	N]4L
kbb:you new	P=,b
kbb:you not	a89W
kbb:you offer	C>M[
kbb:you owed	JO4_
kbb:you pay	<PDY
kbb:you period	E;[R
kbb:you permit	9BSa
kbb:you please	IV?Q
kbb:you premium	?Z?O
kbb:you received	=>Qb
kbb:you refund	R9Ea
kbb:you renew	U:*Y
kbb:you rent	->Nk
kbb:you send	W7CU
kbb:you starts	?DIe
kbb:you subscri	C;aT
kbb:you tell	E,Eh
kbb:you trial	?A]H
kbb:you valid	GJaB
kbb:you visit	=PRR
kbb:you want	r;S,
kbb:you we	W7aC
kbb:you within	7J4c
kbb:you year	^GW?
kf:after	W_Q:
kf:already	>XRN
kf:amount	>;8q
kf:apply	W]T=
kf:before	9MaP
kf:bill	A)Wg
kf:by	K@F^
kf:cancel	J8YT
kf:closed	="Lj
kf:cut	IfQ>
kf:day	21Wa
kf:debit	U)Ra
kf:discount	6/:z
kf:dunning	KjE<
kf:ends	I8r7
kf:from	+LT_
kf:goeson	ZSn+
kf:guarantee	YS*R
kf:if	-^MV
kf:insurance	>U;_
kf:itself	_5p,
kf:lateby	:YaA
kf:leave	6KlC
kf:month	>KQY
kf:new	W3LV
kf:notice	I4l>
kf:offer	V/)m
kf:owed	Af<G
kf:paid	O-Ll
kf:pay	=aNG
kf:period	8Br8
kf:premium	_a0H
kf:price	ABaS
kf:received	0>Xb
kf:renew	M<k>
kf:rent	R=i?
kf:subscri	0KFb
kf:tell	H_a:
kf:trial	>HcB
kf:unless	dSk'
kf:valid	NC.h
kf:visit	Z;,i
kf:want	L?ST
kf:week	BGAg
kf:within	=SYJ
kk: {D} 	N7TU
kk: {D} after	JB?i
kk: {D} already	?:0t
kk: {D} by	@?RT
kk: {D} from you	CL?^
kk: {D} guarantee	JC@e
kk: {D} not	EA7l
kk: {D} we	@C:j
kk: {D} you	8+dE
kk:after you {D} 	Ha;N
kk:after {D} 	E>7n
kk:already {D} 	KDEe
kk:bill {D} 	_33O
kk:by renew {D} you cancel	FNGa
kk:by {D} 	@"8~
kk:can within {D} 	J@Je
kk:can you {D} 	<D?p
kk:can {D} 	BFDe
kk:contract renew {D} 	;J6s
kk:contract {D} 	FFcA
kk:ends {D} 	@fb2
kk:goeson before {D} 	HK;e
kk:guarantee {D} 	A?,s
kk:if not {D} 	9JBk
kk:if renew {D} 	TJ5W
kk:if renew {D} if not	>M<i
kk:if you {D} 	Z=^>
kk:if {D} 	R/;e
kk:insurance {D} 	B<aD
kk:lateby {D} 	-T]E
kk:must within {D} 	K:Lh
kk:new {D} 	CC<h
kk:not cancel {D} before	iNJ4
kk:not {D} 	.69u
kk:notice {D} 	p526
kk:owed within {D} bill dated	LcL>
kk:pay by {D} 	LlI4
kk:pay within {D} 	G~D"
kk:pay within {D} after bill	NiM6
kk:pay within {D} pay	NdM<
kk:pay {D} 	=w4/
kk:renew itself {D} 	7D9o
kk:renew {D} 	<H8j
kk:renew {D} if not	?LBd
kk:rent {D} 	5EWU
kk:tell within {D} 	8&@|
kk:tell {D} 	1C<u
kk:we after {D} 	HDHe
kk:we by {D} 	H>Ig
kk:we tell {D} 	qFA2
kk:we within {D} 	?-Gx
kk:we within {D} bill dated	K9Ng
kk:we you {D} 	<8;w
kk:we {D} 	2:WX
kk:within {D} 	@H=a
kk:you contract {D} 	GJg9
kk:you goeson {D} 	JIaB
kk:you guarantee {D} 	MK>d
kk:you lateby {D} 	R>=V
kk:you not {D} 	7H@k
kk:you owed {D} 	CB=j
kk:you subscri {D} 	EJf:
kk:you {D} 	bIHE
kk:you {D} from you	JaCD
kk:you {D} you	A;6s
km:	H?Gd
km:after	4^@S
km:after bill	KoK0
km:after dated	McN;
km:after ends	J3Jn
km:after not	@TXH
km:before	s6.G
km:before already	nLL2
km:before cancel	mNK3
km:before ends	~G<"
km:before ends cancel	aMJ>
km:before ends you	fMK:
km:before if	eH>?
km:before not	ED?^
km:before period	bMK=
km:before tell	fA8?
km:before you	X77S
km:before you dated	?EJd
km:before you ends	nHE1
km:bill	9G?b
km:by	9Up1
km:can	=;7t
km:cancel	V35X
km:closed	8;bI
km:cut	B;Eh
km:dated	UpI-
km:debit	@aAF
km:deliver	27>q
km:discount	C-Cv
km:ends	S:m6
km:from	/g8N
km:from owed	J^=G
km:from received	JcB?
km:from you	8J5f
km:goeson	%=ZY
km:guarantee	@83x
km:if	4@^U
km:if not	-GWZ
km:if not before	@MCd
km:if not lateby	CMFa
km:if renew	TJp,
km:if renew itself	LMg8
km:instalment	=Cd@
km:insurance	;GQX
km:itself	*8aQ
km:itself renew	;CbF
km:lateby	R8NS
km:leave	01U^
km:money	80]W
km:month	.@=w
km:must	G5Z]
km:new	3<2y
km:not	8Y=Y
km:not cancel	AA<l
km:not pay	Bb;C
km:not tell	:IEj
km:not you	Fa@D
km:notice	^9/T
km:notice before	:IJg
km:notice tell	@DCe
km:notice you	iJG9
km:owed	3S1_
km:pay	/x44
km:permit	BEaE
km:please	_YC?
km:premium	??>k
km:price	:A0t
km:price money	BHCh
km:renew	*=aP
km:rent	29Mb
km:send	4C5m
km:starts	BY_>
km:subscri	@ECj
km:tell	oO.?
km:tell we	@?Ek
km:tell you	;NXP
km:trial	9<_L
km:unless	3C({
km:unless cancel	2K3u
km:unless cancel before	=N?g
km:unless tell	=J@i
km:visit	EGGc
km:want	eH?=
km:we	DF&p
km:we you	;JSU
km:within	7>;s
km:year	-OSV
km:you	?KCa
km:you bill	Ef<A
km:you cancel	@>Bo
km:you ends	R?VK
km:you insurance	N?;f
km:you tell	D@Cg
km:you we	M;4b
kn:	I.U[
kn:after	=I7j
kn:after lateby	1VBa
kn:after you	C[0U
kn:already	E2+t
kn:already you	<=Hl
kn:amount	EaFG
kn:amount within	EtF-
kn:apply	A1Dn
kn:before	;3ZX
kn:before you	9LZU
kn:bill	QQ%T
kn:bill pay within	LoK0
kn:by	4U.f
kn:by already	DJBd
kn:by renew	5K?s
kn:by you	BK@i
kn:can	K52j
kn:can by	JAIf
kn:can within	H0Fs
kn:can you	W@:V
kn:can you by	D>Li
kn:can you within	I<Mg
kn:cancel	u51=
kn:cancel lateby	cJD?
kn:cancel must	dFL>
kn:cancel notice	RG>T
kn:cancel tell	mKG4
kn:contract	27~"
kn:contract if renew	8L8q
kn:contract renew	5I2z
kn:contract renew itself	CNJa
kn:cut	T=@^
kn:day	?=Dk
kn:debit	0:WZ
kn:deliver	X3=k
kn:discount	Jl@6
kn:ends	<VbA
kn:ends by renew	@MDh
kn:ends if renew	BLEb
kn:form	L;h;
kn:free	=;PY
kn:from	,NL_
kn:from you	hE?<
kn:goeson	%;=|
kn:goeson before	@K7k
kn:guarantee	<9"~
kn:if	6IAf
kn:if cancel	:BBi
kn:if goeson	<K5m
kn:if not	KQ<U
kn:if not cancel	^NL@
kn:if not lateby	]>HO
kn:if not within	:AHg
kn:if renew	7F%z
kn:if tell	4HIm
kn:if you	j,Y9
kn:instalment	=94w
kn:insurance	W6b<
kn:itself	#@0~
kn:itself period	EM:j
kn:itself renew	2I@p
kn:lateby cancel	b?DC
kn:lateby you	B8dC
kn:leave	a9@J
kn:money	?77t
kn:money within	KqI.
kn:month	AC?k
kn:must	aB6N
kn:must tell	nML2
kn:must we	eIEC
kn:must within	BGDa
kn:new	HaAJ
kn:not	^:"a
kn:not cancel	hET8
kn:not goeson	@LVQ
kn:not lateby	l:?B
kn:not renew	bJI@
kn:not we	dIJ@
kn:not within	7LE]
kn:not you	G]<I
kn:notice	h,"K
kn:notice rent	aON?
kn:offer	B:aE
kn:owed	GY*Z
kn:paid within	MfN9
kn:pay	1}6-
kn:pay amount within	MfM9
kn:pay by	Dd<?
kn:pay lateby	?YAN
kn:pay within	Cs@4
kn:period	.HS_
kn:permit	hEFB
kn:please	Sa6H
kn:please pay within	LhL7
kn:please within	CiD;
kn:premium	=1Gl
kn:premium money	NGBc
kn:price	;AVR
kn:received	D2Ie
kn:refund	]7?^
kn:renew	-B"~
kn:renew by	<KAj
kn:renew if not	dNM;
kn:renew itself	-D3z
kn:renew itself period	EM:j
kn:renew period	9K<n
kn:renew tell	jLL2
kn:renew unless	dNI=
kn:renew unless cancel	aNL@
kn:renew visit	aMMA
kn:rent	B2hL
kn:send	I88d
kn:send within	=1Hv
kn:starts	7BeE
kn:subscri	G+s7
kn:tell	k0-L
kn:tell lateby	Q?F^
kn:tell not	bGKB
kn:tell we	VC@P
kn:tell we within	3-Gy
kn:tell within	=@>d
kn:tell you	^VZ;
kn:trial	@Aj7
kn:unless	V=>X
kn:unless cancel	hLF8
kn:valid	+4n;
kn:visit	XI[@
kn:want	e82B
kn:we	S-6e
kn:we after	EACk
kn:we by	<TBX
kn:we goeson	HK?a
kn:we please	aEHA
kn:we tell	k?<<
kn:we tell you	6XCW
kn:we within	/<?p
kn:we you	"W-m
kn:we you lateby	S[9I
kn:we you within	MeM<
kn:within	2f6Z
kn:within lateby	<R>W
kn:year	16_Q
kn:you after	LGIa
kn:you already	0DBv
kn:you amount within	McL=
kn:you before	J@i>
kn:you by	=7Ft
kn:you can	AD?l
kn:you contract	L@l5
kn:you form	BFm5
kn:you goeson	=CVR
kn:you guarantee	GE6n
kn:you if	?ZWG
kn:you lateby	LU2U
kn:you not	WA<W
kn:you owed	@;9r
kn:you pay lateby	?XBO
kn:you period	A@_J
kn:you received	4>Sd
kn:you renew	V?1V
kn:you rent	9GT[
kn:you subscri	AFs.
kn:you tell	G82c
kn:you want	_?:H
kn:you we	S8XL
kn:you we tell	aKFB
kn:you within	<M:a
kp:after	S6D^
kp:already	GFaI
kp:amount	7e=K
kp:apply	&@Jp
kp:before	"N;v
kp:bill	Ga;R
kp:by	KAEa
kp:can	*5?~
kp:cancel	3?(~
kp:closed	GY>W
kp:confirm	j@W6
kp:contract	a9]=
kp:cut	*BBo
kp:dated	4hJD
kp:day	-3aa
kp:deliver	,DGh
kp:discount	7;Rb
kp:dunning	S,8k
kp:ends	Y;;]
kp:form	U0Ca
kp:free	?XaD
kp:from	(MV^
kp:goeson	n4;J
kp:guarantee	=4Re
kp:if	SF6a
kp:instalment	@V9Z
kp:insurance	kP:D
kp:itself	u=&B
kp:lateby	<9?r
kp:leave	S-MT
kp:money	8bMI
kp:must	@>/u
kp:new	^9;Y
kp:not	LU>X
kp:notice	#4<~
kp:offer	85Wb
kp:owed	1u3C
kp:paid	FcOB
kp:pay	2fDQ
kp:period	cPQ<
kp:permit	QX;P
kp:please	FI4g
kp:price	,QLa
kp:refund	+CEn
kp:renew	a<7T
kp:rent	I?O[
kp:starts	V[b1
kp:subscri	Z;SM
kp:tell	4RFb
kp:thanks	:@Qa
kp:trial	F4n6
kp:unless	?S=a
kp:visit	hG(I
kp:want	5I6r
kp:week	KH*o
kp:within	0OH_
last	aIr&
n:#	M^@I
n:%	;NQN
n:.	V]2H
n:;	4QDg
n:a	.aMP
n:aan	WA;a
n:abonnement	@JaI
n:about	>@>n
n:account	WD8a
n:after	>V/[
n:again	J9Bn
n:agreement	EHh9
n:al	LL5^
n:alle	8<2v
n:almeno	]@<L
n:alor	>3dD
n:als	U79^
n:altri	0U+g
n:an	aFV<
n:and	'ZWO
n:annuo	JI5k
n:another	?I1p
n:antelación	hE@<
n:any	@IGg
n:aprè	>8:s
n:are	BO4c
n:at	a<2V
n:au	XR5M
n:auf	@Jh;
n:automatically	@NJd
n:automatico	PJ@]
n:automatisch	EK9g
n:automática	AMEb
n:avez	@S?W
n:aviso	a9=G
n:back	G=Bk
n:bail	CLbC
n:baja	^<5I
n:be	5O?d
n:bedrag	MgL9
n:been	CD7n
n:bei	BL<f
n:bent	JE>g
n:bezwaar	N?Na
n:bij	@<@o
n:bill	?MG^
n:binnen	.b/S
n:bis	T<5a
n:bitte	BT=Z
n:blijft	?A9m
n:blijven	EABi
n:brief	bHHD
n:by	V<9Y
n:cada	;>Ak
n:can	FJCe
n:cancel	aLED
n:carencia	GF;g
n:cette	McM<
n:che	<[OL
n:ci	RZ=H
n:client	JX=S
n:comptez	F>Aj
n:con	f-HF
n:conclu	BKg:
n:congé	_G@F
n:conservé	DECd
n:contrario	jML6
n:contrat	;BaG
n:contrato	8ESW
n:contratto	;Cj?
n:d	DW5]
n:da	HP+c
n:daarna	6Z3[
n:dan	^K&Q
n:danach	2@/y
n:dann	JZ;O
n:dans	9W8Y
n:dat	PN7W
n:del	Z9h8
n:demande	VD<S
n:den	;ZAR
n:dentro	7W4V
n:denuncia	O:@i
n:deposito	HG@d
n:depui	@94u
n:der	=MVP
n:des	CG>d
n:despué	CB?h
n:deux	W<=b
n:deve	daL7
n:dice	WH;X
n:disdetta	s;81
n:dispone	Fm?5
n:disposez	EaBF
n:donné	]A@O
n:door	9C6q
n:dopo	>5:v
n:du	=S8[
n:dura	>;dC
n:duración	>Bu,
n:durante	>>8s
n:durata	3:o5
n:durée	+9q7
n:duurt	=Bl6
n:délai	QT7P
n:een	d2IL
n:eerste	@>[K
n:eine	N]Z?
n:einhaltung	gHK9
n:either	aMMA
n:el	AW8Y
n:elke	@:8u
n:en	)V"m
n:entro	3_/S
n:er	U8KW
n:es	J;eB
n:est	X%XO
n:et	=R6b
n:etwa	>IEi
n:euro	G<R]
n:every	BG8p
n:extend	9I>o
n:factura	9aJE
n:factuur	M:Kg
n:fall	c=@K
n:first	HF?d
n:for	69Re
n:frist	ZK1O
n:from	hIC;
n:further	1a3X
n:für	G3aQ
n:garanti	LFAc
n:garantie	IB:l
n:garantía	HHAe
n:garanzia	HI?f
n:get	=GFg
n:gilt	Y>[@
n:give	L7>_
n:ha	:DXR
n:has	^@BR
n:hasta	EFGc
n:have	FN<a
n:heeft	7gZ7
n:höchsten	=EBl
n:i	2T,c
n:ihre	CBFe
n:il	]TV<
n:in	>@"z
n:innerhalb	6P>Z
n:innert	Df>?
n:is	8JUX
n:ist	9gQ=
n:it's	aC7I
n:jeweil	%CQg
n:jusqu'à	?ELd
n:kan	@B?k
n:kann	Q>GV
n:klachten	L:Kg
n:komt	BF>e
n:krijgt	2D8q
n:kunt	F=Hi
n:können	L@Lc
n:kündigung	LF<[
n:kündigungsfrist	d?5D
n:laat	I<Ca
n:last	;?3w
n:laufzeit	S7d<
n:least	a>=K
n:les	,W9^
n:less	iKJ9
n:like	4EaK
n:lo	eS;=
n:loopt	<EaK
n:looptijd	BHn3
n:los	5a(W
n:länger	:BFh
n:läuft	/EgB
n:maar	iJ^/
n:mail	a;<I
n:massimo	C@Ai
n:may	8KLg
n:me	jAB9
n:melden	F@He
n:meno	bMJ?
n:met	L8D[
n:mindesten	F@Cd
n:minimum	=BaF
n:minsten	Z<7R
n:mit	U1-a
n:moin	L:5c
n:moment	>LKa
n:momento	5JHj
n:more	C@Ck
n:muss	cEEA
n:must	H9@f
n:más	745|
n:máximo	@CAf
n:mínimo	WCa=
n:na	C;VU
n:nach	;U9X
n:net	Ak2;
n:nicht	hH=B
n:no	g30G
n:noch	==4r
n:nog	.c*P
n:non	EW3Z
n:not	Z]@@
n:notice	j;8>
n:nous	aJ:H
n:nuevo	FJEc
n:nur	=<_N
n:o	dFFH
n:of	B<aN
n:ogni	<G0u
n:om	AZ3U
n:on	*=&~
n:once	K>Hf
n:ons	X=_=
n:ook	@C@i
n:op	<>U]
n:opzeggen	dA@@
n:opzegtermijn	Q98W
n:otro	+C7{
n:ou	;;Ao
n:over	CP1g
n:overeenkomst	=KbE
n:pagamento	FlA4
n:paid	IcCB
n:par	Z*=c
n:para	Q=1f
n:parviendra	D?Ih
n:pas	PC?W
n:pasado	H@Je
n:payable	HsD,
n:pec	oGB5
n:pendant	=8Ck
n:per	T)SS
n:period	@NI]
n:periodo	<DUR
n:più	;U.c
n:plan	?HGa
n:plazo	5Jm;
n:please	RqE.
n:plus	R47a
n:poi	7ICl
n:por	42Uc
n:pour	?8ZV
n:preaviso	e@C>
n:preavviso	SA8W
n:primero	HBAf
n:prorroga	JK;a
n:prorrogado	FMBc
n:préavi	t:*5
n:prévenir	4FDn
n:périod	:IN]
n:que	a05S
n:queda	<EAm
n:raccomandata	gKJ9
n:rate	VC@V
n:reclami	J?Fa
n:reconduction	=FCh
n:reconduit	GK:f
n:renew	>I8r
n:renouvelé	[M<P
n:renovado	@NDe
n:rent	CJAi
n:renueva	?K9j
n:repart	@J6o
n:report	C>Kf
n:resta	EG=j
n:rinnova	9M;m
n:rinnovo	SJ<a
n:roll	9K4p
n:régler	IgK7
n:résiliation	oEB1
n:sagt	dLJ<
n:salvo	eML:
n:sans	@RLX
n:sauf	cFCE
n:schriftelijk	f6FM
n:se	)FLk
n:seit	FA@i
n:sera	8=6s
n:si	>6Nc
n:sich	0H4z
n:sie	[H0Q
n:sigue	CJ7k
n:sind	<X1W
n:solito	DBFe
n:somme	LaLA
n:sont	<XAR
n:sous	<U<X
n:spese	?ZCR
n:stilzwijgend	6K3t
n:su	5BWY
n:successive	;K8n
n:sur	EKEc
n:take	A8@p
n:te	Pe6B
n:telken	.E,~
n:term	(Om8
n:termijn	b@SC
n:terminat	dMM=
n:termine	La2L
n:than	M=;d
n:the	Y.EU
n:then	SF2c
n:tiene	9K=d
n:time	:HDi
n:to	OS*X
n:tot	J9;h
n:tous	L@Eh
n:tout	;ABj
n:trascorsi	D3Aq
n:tu	VCg7
n:twelve	@HYN
n:tácitamente	FM;i
n:uiterlijk	aD?G
n:um	0X;e
n:un	^TJ@
n:una	W2VL
n:und	W[2G
n:unles	wHI(
n:unpaid	JE>g
n:uns	n:B<
n:upon	NG@a
n:us	a=?R
n:uw	>>Gf
n:va	QI1^
n:vale	56]L
n:vanno	C=>n
n:vast	?DaD
n:vengono	HACg
n:verlängert	7J<o
n:verlängerung	<ICh
n:vertrag	8AbF
n:vez	B9Dp
n:vincolo	@IPW
n:voor	F7[N
n:vos	BAEh
n:votre	26TX
n:we	f28C
n:weer	9C2t
n:weitere	=HCi
n:wel	aEGD
n:wer	cDAE
n:werden	F3Hl
n:which	9IXT
n:wie	<@5q
n:wieder	GB;f
n:wij	>1?p
n:will	9FCk
n:wir	K&9l
n:wird	P,X_
n:with	9CQd
n:within	;V<Z
n:worden	@D<k
n:wordt	4RbK
n:writ	l>I:
n:wurde	9FcE
n:ya	9H<l
n:you	M/_U
n:your	Y-b@
n:zijn	W^@D
n:zit	AF=k
n:{x}	B:ZW
n:¤	8V"k
n:à	Fh@F
n:è	-2Tf
p:!	+/a[
p:#	DaFN
p:%	+OGa
p:.	FEGf
p::	PU=U
p:;	.?5{
p:?	f"4a
p:a	J<ZU
p:aangegaan	TK;X
p:ab	BM@c
p:ablauf	FG8c
p:abo	N?WS
p:abonnement	@JaK
p:about	V=_B
p:accident	FH=h
p:account	C>Pa
p:advance	E=Di
p:af	O>=b
p:afschrijv	K=Ld
p:after	J9I^
p:al	T@[G
p:alla	E5>n
p:alle	S;NR
p:almeno	H;Gg
p:als	<VTL
p:also	JCFa
p:altro	YG>O
p:an	;3Kl
p:anche	:M<g
p:anno	eFA=
p:annual	BHLb
p:année	iZ;<
p:another	gDI=
p:ante	=.<w
p:antelación	=FGk
p:anual	WV:H
p:anualidad	<@Gi
p:any	2L:j
p:app	[:8Y
p:apply	CKGd
p:arrive	O?6d
p:art	P+Gd
p:artikel	L3Sg
p:artículo	I=XU
p:ascensor	XU1Y
p:assicurazione	K?:k
p:au	KR1a
p:auch	8=Gm
p:auf	>"^a
p:auszug	LSb:
p:auto	WY;F
p:automatically	aIDB
p:automatico	h78H
p:aux	LYb;
p:avant	9@7u
p:avanti	kLM3
p:avec	9[SG
p:avez	H<Bi
p:avis	L;P[
p:año	a;8R
p:b	G;SX
p:back	;A^I
p:bail	HG=^
p:baja	8FBn
p:balance	C/T]
p:banco	JC=b
p:bank	=DIj
p:barca	K]_:
p:basta	<HVU
p:be	,CRc
p:before	+>7~
p:beginn	FFh:
p:beginnt	aJV@
p:bei	%L<o
p:beide	M<Id
p:beitrag	fJ@=
p:bent	G<Hj
p:bescheid	?E>i
p:betaalt	@R=X
p:betal	aY7C
p:betalen	;R>X
p:betrag	GaFC
p:bien	E=Hf
p:bij	&-a^
p:bitte	?O4c
p:bleibt	jQD5
p:blijven	T]_7
p:bonjour	]2i3
p:brauchen	8CHk
p:buiten	@AhG
p:by	U7VN
p:c	X8QN
p:c'est	PX@M
p:cada	]?CQ
p:caldaia	LC;a
p:call	=L[N
p:can	;<Jf
p:can't	ILFa
p:canone	@ABl
p:capital	B=_G
p:card	7DaF
p:carga	8:bG
p:cargo	^f59
p:carta	Q;Dg
p:carte	VPd8
p:cas	DBFj
p:casa	:A=l
p:caso	C@QX
p:ce	9GFd
p:cette	=-<w
p:chaque	U=IZ
p:charg	9HXU
p:charge	GJDc
p:che	^/RH
p:chf	>oD:
p:chi	T5>^
p:claim	?7Ip
p:cliente	e45I
p:clos	RI>[
p:como	N:H^
p:compte	7@6q
p:compter	Da7H
p:comune	;BfH
p:con	N:LZ
p:conclu	RJ9]
p:condizioni	PD?a
p:contract	@=jD
p:contrat	h/@D
p:contrato	U<TK
p:contratto	R7OQ
p:correo	U]<D
p:corte	H@?g
p:courrier	:FQ_
p:court	[L<O
p:cover	MFCc
p:cuenta	GG;e
p:cuota	a96O
p:customer	SA2i
p:d	K=US
p:d'année	kJI3
p:da	]Y,F
p:daarna	e</G
p:dag	=@9r
p:dal	7IbK
p:dalla	P:Ai
p:dalle	NT<a
p:dan	GG)g
p:danach	dFHA
p:dann	^9;K
p:das	>DaO
p:dat	dN=G
p:date	<o+C
p:day	7?Bm
p:days	BCBm
p:dear	FDdA
p:debit	9IKi
p:dei	G7Q]
p:del	IZ,a
p:dem	:75y
p:demeure	@YDN
p:den	c8RF
p:derzeit	iJK7
p:des	38Xe
p:descuento	=?YX
p:desde	>P&e
p:despué	3a8^
p:deux	Z:UJ
p:deve	MH8a
p:deze	KX3S
p:di	@HQY
p:die	U]7I
p:dies	>a@M
p:direct	9HIj
p:dit	_N7N
p:do	ES7[
p:doen	Sa>A
p:does	BLCc
p:doet	E;Bk
p:domain	NaGB
p:don't	X];E
p:dont	M>;g
p:door	_;LN
p:dopo	H4+n
p:dos	Dd;J
p:due	._;V
p:dura	aR?D
p:durata	O@[J
p:dus	8YXQ
p:duur	?KUU
p:duurt	<FYX
p:délai	?^3O
p:día	?8XV
p:e	aL@K
p:een	GA7h
p:eens	88^^
p:eerder	4Y8c
p:eerste	J;=h
p:efecto	:E[^
p:ein	A@-p
p:einddatum	6==o
p:einde	ALBf
p:eine	R_S@
p:einen	C8@p
p:einer	>6As
p:elle	]8MO
p:ende	G.YW
p:endet	@KP[
p:ends	8IFm
p:ensuite	^>DJ
p:entro	0'Aw
p:equipo	Q7LY
p:er	PfP;
p:era	F>Ai
p:erstellt	ECAg
p:es	7[?[
p:escrito	CKHd
p:essere	F?Cf
p:est	U;RQ
p:está	a9=L
p:euro	Qna*
p:every	G@Hb
p:example	CZ9X
p:expir	LC?]
p:f	XE=]
p:facture	<WAY
p:facturé	Q=JZ
p:factuur	^U@C
p:faire	a;IN
p:fatta	AAHa
p:faut	Ja@K
p:fecha	0/aV
p:fee	;N;^
p:fest	bUK>
p:fin	Y9<W
p:finisce	_Ja8
p:first	IBAa
p:fixed	6@>n
p:fois	J7cD
p:formule	aF5S
p:fr	@a^6
p:frau	96^O
p:frist	=5Vb
p:full	@BWW
p:fällig	QA?a
p:für	Q]/L
p:gaan	[L?O
p:garage	UI^?
p:garantie	>>:n
p:garantía	D8Bm
p:gas	;@;n
p:gebühr	0Z@W
p:gegen	@6?p
p:geht	@_:W
p:gekündigt	@NEZ
p:geld	QI;_
p:gentile	X??[
p:genügt	HCHe
p:geschlossen	PI:_
p:gezahlt	CCGa
p:give	;FHh
p:già	[@1a
p:gli	A7?p
p:go	;=Qa
p:goed	B<Ia
p:goes	W<_?
p:good	OJ:d
p:gracia	X<JV
p:grati	?>ST
p:grazie	JW@T
p:h	/EHo
p:ha	lS-=
p:haben	?1[W
p:hace	Wd3=
p:hallo	D<@h
p:has	[M4M
p:hasta	V(/f
p:hat	?=aO
p:have	@cAK
p:hay	F=Cc
p:hebt	=R[G
p:heeft	9Oh?
p:hello	B:Fa
p:het	HL0h
p:hoeft	[?ES
p:hora	<BFk
p:huur	>G?e
p:hábil	JCGc
p:i	7WSP
p:i'm	>W2^
p:ich	ZA;Y
p:if	YI/R
p:ihnen	ON8X
p:ihr	Z1aB
p:ihre	aVM@
p:ihrer	OaI@
p:il	@XLU
p:im	a1CP
p:in	P@HZ
p:inachtnem	:LGh
p:includ	9CGo
p:indeterminato	?HJc
p:información	G@PY
p:innerhalb	9[<S
p:instruction	KC?a
p:interest	>TC[
p:is	CO=a
p:ist	SA9]
p:it	;ZLS
p:iva	FiD9
p:ja	?A5n
p:jaar	XM7T
p:jahr	bbD7
p:janvier	O9bJ
p:jeden	DB>j
p:jeweil	k]J/
p:jullie	]J?K
p:jusqu'au	N:Da
p:jährlich	fHV6
p:kan	D6Ka
p:kann	D?>k
p:karte	F?:h
p:keep	aF6J
p:keer	IaLB
p:keine	T><U
p:kleine	K]3S
p:know	aD9E
p:kosten	IR8V
p:krijgt	ZR8R
p:kunt	7R2e
p:kündigung	Q@GZ
p:l'abbonamento	cKCA
p:l'anno	XC=]
p:l'avance	GF@h
p:laat	Ga<K
p:lang	FD7m
p:las	R65a
p:later	?46w
p:laufende	3DaG
p:laufzeit	J@bD
p:lease	aFZ<
p:least	DJAg
p:legal	HH;i
p:lei	_E:K
p:let	aB>C
p:letter	BdSA
p:lettre	D?Cj
p:lid	baH9
p:liever	kL>A
p:like	.>Ko
p:list	RA;Z
p:lo	Ig)M
p:local	N6RZ
p:loopt	U=3V
p:lopende	QK>Y
p:los	;)Ct
p:läuft	Y5:S
p:m	@QWR
p:ma	A;(z
p:maand	Ta1N
p:maar	8^8Q
p:mag	7<_P
p:mail	D:VW
p:mancanza	;6>q
p:mando	NT<U
p:mantenimiento	aMHA
p:mañana	;CHj
p:me	d9*G
p:meer	I)Kf
p:melden	TY<J
p:mensual	OaAB
p:merci	[?NL
p:mes	VaX7
p:mese	X>BV
p:met	D'_W
p:meter	DaJF
p:mindestlaufzeit	Z9GQ
p:minimum	<GJg
p:mise	8VTK
p:mit	8;<t
p:modem	_G=F
p:moet	GD?f
p:mogen	6GAn
p:moin	E7@q
p:mois	9ERa
p:moment	1V@e
p:mon	HIGa
p:month	_5JF
p:more	Y=QI
p:muss	EI=i
p:must	;C@o
p:muy	>>WW
p:más	laI5
p:möchte	<MKf
p:müssen	G:;i
p:na	C>Id
p:naar	Oaa=
p:nach	JX;Q
p:nada	g><D
p:natural	AX5T
p:nel	EF<g
p:neu	cRB<
p:new	A*Pl
p:next	R>EZ
p:nicht	MM)]
p:niet	aX(H
p:nieuwe	haG4
p:niks	dIX8
p:no	;LM]
p:noch	2FaP
p:nog	0^XE
p:noi	^9DK
p:non	J.L^
p:nos	JE7a
p:nostro	AA:i
p:not	/IFo
p:nota	1aIP
p:notice	;DBm
p:notre	BeI@
p:nous	S[W;
p:nu	mF;B
p:nulla	?J<g
p:number	@C@l
p:numero	<B^M
p:nur	Wa<F
p:o	&VTT
p:oder	X@?T
p:off	-SaO
p:offerta	8KFh
p:oficina	[a<@
p:ogni	DBEf
p:ohne	]H;P
p:oltre	>a<G
p:on	aA?Q
p:once	B@Na
p:only	<B6q
p:ons	L7VO
p:ont	aKX<
p:onze	GZa=
p:ook	ZL9P
p:op	M;Ga
p:opzeggen	7F3t
p:opzegtermijn	=A3r
p:or	LV5U
p:otro	q<65
p:ou	@NJZ
p:our	CS5a
p:out	aLPA
p:over	^Z>D
p:overeenkomst	aI1S
p:p	W7;b
p:pagamento	A?Fk
p:pago	@YGM
p:paid	;:]M
p:paiement	K>Gf
p:para	S5IW
p:parte	@UYK
p:partir	C?_K
p:pas	NaOA
p:pass	:FEh
p:passe	K?PY
p:passé	<HKf
p:pay	7=TZ
p:payment	>T?X
p:payé	JdQ;
p:pec	HCFg
p:per	J>Cd
p:period	P;:^
p:petit	JKl5
p:peut	?FDi
p:piano	:FaR
p:pièc	W?Aa
p:più	3ITX
p:place	Q?NS
p:plan	T7[H
p:plazo	Y3;^
p:please	>CBj
p:plus	S,TU
p:poi	gW>8
p:policy	<A<p
p:polizza	I<^L
p:por	jRA8
p:posto	RW[?
p:preaviso	/CUa
p:preavviso	D>Gb
p:preisgarantie	?BWV
p:premium	JQd;
p:presente	PQ2_
p:prezzo	=IV^
p:pric	DGLb
p:price	?HIf
p:prima	5GX[
p:prime	:WVK
p:primera	GCDc
p:print	EHFa
p:prix	D>WZ
p:prorroga	bA?D
p:prélèvement	W;TL
p:próximo	DW=X
p:puede	?6=s
p:puis	aAGL
p:put	CF=i
p:può	98YW
p:période	^@>L
p:póliza	ZF:O
p:quando	8A]P
p:queda	;QJX
p:quello	dDFC
p:question	a@EM
p:qui	9aUD
p:quindi	aBOD
p:r	>DJc
p:rappel	FcP>
p:rata	E]@K
p:rate	M:PX
p:read	BGEb
p:recesso	ABKa
p:recibo	KV7V
p:recommandée	FKEb
p:reconduction	F=@e
p:reconduit	aG?J
p:regola	FF>f
p:reken	aN=G
p:relance	LbGB
p:remplacement	EABe
p:renew	0A<y
p:rent	OA>a
p:rental	C?Oa
p:renueva	bGBD
p:resta	AM9e
p:reste	/a=a
p:restez	@]8Y
p:retard	N<Le
p:return	Y?AR
p:rien	QW9W
p:ring	JKFc
p:rinnova	eD??
p:rinnovo	[A7S
p:rinuncia	ECHe
p:rond	@DSa
p:runs	aGHE
p:réception	DaP?
p:réclamation	CJGd
p:s	T:8b
p:sale	@UYI
p:salvo	D;Jk
p:samedi	Y?AU
p:sans	@0Pf
p:sarà	>;=p
p:sauf	KT?V
p:scade	TF7T
p:scadenza	N??a
p:schade	T<SP
p:schreiben	DAAh
p:schriftelijk	XG?V
p:schrijven	>EEe
p:se	SF?X
p:season	ML:g
p:sein	DI@g
p:sera	O3PU
p:serve	AE>k
p:service	P?]G
p:servicio	Ma?G
p:should	DA@g
p:sich	gY@8
p:sie	8"D|
p:siempre	X@LO
p:sigue	a6RK
p:siguiente	]4a;
p:sin	J75i
p:sind	HYd?
p:siniestro	]8BY
p:so	a^A?
p:sola	lKP5
p:solde	I<Kf
p:solo	EUa?
p:son	M<If
p:sono	XeS7
p:sonst	<MSU
p:sont	S1;j
p:sous	@GBg
p:spese	7kL=
p:spätesten	E<Gi
p:stand	ICb@
p:start	aEW?
p:statement	LDFb
p:still	?ZTL
p:stoppen	@EZR
p:stopt	?AIh
p:sua	>E;j
p:sur	EJ>c
p:t	>Z/_
p:tard	=6Ir
p:tarde	E@Ci
p:tarif	:AQd
p:tarifa	8>Kd
p:tarjeta	JX_;
p:team	7:>q
p:tecnico	EGCf
p:tegen	I<aO
p:telken	cI@>
p:tempo	6AFm
p:ten	HGDb
p:tenant	JJ<g
p:term	DeOC
p:termijn	>KCi
p:termine	]<FN
p:than	274~
p:that	:8Ji
p:then	eR?>
p:they	]A9H
p:this	I7B_
p:through	HaCD
p:ti	[U=T
p:tiene	R@Ca
p:todo	?TEV
p:tot	SW=M
p:total	Gm->
p:totale	ES>V
p:toujour	_eD7
p:toute	@K=i
p:transferencia	?[8Q
p:tu	a5a7
p:tácitamente	VD>U
p:término	Y==W
p:ufficio	GBEb
p:uhr	D2Hi
p:un	A)4~
p:unbestimmte	O:L^
p:und	VS+T
p:under	KV=T
p:une	G;^S
p:unit	M@7e
p:uns	NH2_
p:up	Y5]C
p:us	Q58[
p:usted	>5;|
p:uur	>Q)m
p:uw	=@VY
p:v	>59r
p:va	X;AU
p:valable	DIJa
p:van	GN8c
p:vanaf	;3Cq
p:vanzelf	aIFC
p:vast	b@X=
p:vencimiento	R=<d
p:venerdì	a@FI
p:verlengd	RF@W
p:verlängert	gFJ;
p:verzeker	Q9Bh
p:vez	K<<g
p:vigencia	EABd
p:vigente	cD;H
p:virement	O;M]
p:visit	RG;Z
p:visite	V>GW
p:vivienda	DFCe
p:vom	X^N?
p:von	ZU_7
p:voor	Qd8G
p:vooraf	GDKa
p:voorwaarden	:<Pe
p:vor	<QK^
p:vorher	?:Bn
p:vous	<SOU
p:want	CT>Z
p:was	S1<_
p:we	dQJD
p:week	IL1p
p:weer	9EAm
p:weg	]:CS
p:weiter	T0CY
p:weitere	]?CV
p:werden	>X;S
p:werkdagen	C<<k
p:weten	>@Q[
p:what	Ed<D
p:where	CIGc
p:which	_F>K
p:wieder	e7GG
p:wij	Ia3J
p:wil	BF9l
p:will	=7UY
p:wish	JJGa
p:with	,PPZ
p:within	9R;e
p:without	Z??W
p:won't	<CRZ
p:wordt	^V1G
p:work	:;2|
p:writ	KJEa
p:write	3CHp
p:written	AJGb
p:wurde	QB>a
p:x	H:?i
p:y	PT?P
p:ya	=0?q
p:you	<QOZ
p:your	K?YQ
p:ze	:CCk
p:zelf	6R;d
p:zijn	2T6]
p:zit	RD>Z
p:zonder	^hE3
p:zu	Lf@E
p:zum	D1Nf
p:zur	aPEG
p:¤	;cLI
p:º	aL;P
p:è	eF<F
p:échéance	]@1S
p:été	aU[6
p:être	C>V[
p:über	CIfA
s:# #	4NE^
s:# :	NN;]
s:# a	:Qg>
s:# days	FFGe
s:# de	7[aC
s:# der	Aa?L
s:# die	E=fC
s:# for	JGAa
s:# il	@QDU
s:# in	J>8n
s:# klachten	MBIa
s:# la	4VJa
s:# le	>_X?
s:# les	KaFB
s:# per	GB2s
s:# term	@[EM
s:# the	LQ_@
s:# your	B5Oa
s:# {x}	=RFU
s:# ¤	>B:f
s:# à	EbBD
s:# ⏎	8]6]
s:. #	YB3Y
s:. a	a[6H
s:. are	>XGS
s:. art	>7bI
s:. cas	BFKb
s:. caso	T8;g
s:. chi	7F9o
s:. contract	8HWQ
s:. contrato	<JaJ
s:. contratto	GIi9
s:. dat	IdA?
s:. de	1JN_
s:. die	5@aW
s:. el	^0>N
s:. en	D@Ed
s:. est	:HO]
s:. garanzia	HJ>g
s:. i	@>aL
s:. il	@=aU
s:. in	AS<a
s:. is	@NJa
s:. je	Mb9H
s:. krijgt	:_DO
s:. kunt	;KIi
s:. la	Aa@K
s:. law	ABEi
s:. le	3GDk
s:. lo	579y
s:. melden	EDKb
s:. no	WF@Q
s:. non	aaE;
s:. nouvell	IMBb
s:. per	fGG<
s:. reclami	L7Gm
s:. se	Z95N
s:. sie	YW@G
s:. su	NG=b
s:. term	<IYL
s:. the	[=WE
s:. u	>b:Q
s:. vertrag	@IVS
s:. votre	BAk8
s:. vous	Lhf/
s:. wer	RB@a
s:. wij	GVb?
s:. will	<<Fo
s:. you	HW?U
s:. {x}	:D<o
s:. ¤	Ih<>
s:. ⏎	V[5E
s:: .	XF2X
s:: con	<??m
s:: de	8D_P
s:: entro	?7YW
s:: sous	JCHa
s:: {x}	J99g
s:; la	:JAk
s:? het	Z1?X
s:a #	Hd@@
s:a de	@;Ra
s:a del	;A@k
s:a indeterminato	;MHe
s:a of	I=^H
s:a period	=VGV
s:a prórroga	hKH9
s:a que	iNM7
s:al .	L?HZ
s:am .	aFZ<
s:an .	DFaG
s:and a	HcQ<
s:another .	aJLC
s:are for	LH>f
s:art #	C=VW
s:at time	dJK<
s:au .	=<:p
s:au de	?58q
s:be for	AMHc
s:be in	E<Ik
s:bis .	KE>]
s:bis kündigungsfrist	aK>G
s:bis ⏎	T@[B
s:by at	cMM<
s:chf #	GkC5
s:cliente en	KFFd
s:con antelación	oIB2
s:con de	;LGi
s:contract on	EMDc
s:contratto durata	@KGb
s:dan met	aKHB
s:dan u	?@XS
s:dans délai	<R>W
s:date {x}	FP@Z
s:date ⏎	Gh9:
s:de .	?JNZ
s:de al	E@Ih
s:de binnen	M=Ld
s:de con	F@TW
s:de el	P@XO
s:de en	Ra<C
s:de is	<[?S
s:de part	aD9H
s:de se	D>VU
s:de van	A7eJ
s:de wordt	;VaJ
s:de y	/GXf
s:del .	BN;]
s:del al	]I<M
s:del en	>IGg
s:der und	eCH?
s:der wird	SbU;
s:des :	BFAf
s:di in	dC>C
s:di non	AG:j
s:die beträgt	CFh<
s:die von	9FCj
s:du :	8?Df
s:du de	?CTY
s:durata il	LMe;
s:een .	aXH=
s:een van	aC>L
s:eine von	TV^=
s:el .	%RWT
s:el con	V<[K
s:el de	=KLX
s:el del	dHO@
s:el no	bJJD
s:el podrá	>?Hj
s:el puede	dNN<
s:el que	;]XK
s:el y	DE?d
s:el ⏎	@6VU
s:en #	>YNI
s:en .	9F[O
s:en daarna	CL=c
s:en jusqu'au	CL?b
s:en plazo	7L3c
s:en {x}	7K@m
s:en ⏎	d<a:
s:ends {x}	aKBI
s:entro {x}	>ITU
s:er mit	aOO?
s:er sich	ELBa
s:est dans	L@Gd
s:est par	:KP]
s:est pour	OGj4
s:for .	<LGg
s:for further	TH7Z
s:for period	ANBe
s:for to	?D;o
s:for unles	jLL6
s:fr #	=j9;
s:ha di	CLaG
s:hasta {x}	?;7p
s:het .	=_=I
s:het binnen	2JDd
s:het door	aMGD
s:ihr läuft	FLHa
s:il a	@C5n
s:il di	/=>m
s:il e	fGM?
s:il in	UK_>
s:il per	?CXQ
s:il può	=CDk
s:il si	BKAd
s:il va	@VHV
s:il è	@^XA
s:in .	aT=A
s:in :	DDh;
s:in di	PS@S
s:in e	QIa?
s:in last	DCHe
s:in momento	1HFn
s:in within	E=Mj
s:inachtnem een	aMJ@
s:innerhalb {x}	AiC;
s:is .	Ya/?
s:is for	@B]M
s:is {x}	Aa7I
s:it be	DLaD
s:it for	GMBd
s:jederzeit einer	1HJo
s:jeweil {x}	hML6
s:jusqu'au .	>HRa
s:la .	bJ5I
s:la :	V>DS
s:la al	AHJc
s:la de	3=_R
s:la del	=5Yf
s:la des	9==m
s:la di	?aZ=
s:la en	5]>X
s:la in	BCcE
s:la le	PbA?
s:la no	b7BC
s:la per	;BRV
s:la è	<C;k
s:las se	:VJZ
s:laufzeit {x}	aI<D
s:le .	G2UU
s:le avec	2FDo
s:le et	RK6[
s:le la	KaFD
s:le peut	7GHk
s:le que	?FbG
s:le si	EDGd
s:le un	?d<A
s:le {x}	DF9g
s:les de	J:Fi
s:lo con	KI<a
s:lo in	@GHd
s:los de	GA=j
s:los se	EBDg
s:m ⏎	:HTd
s:may this	?KKa
s:met van	bH:F
s:must it	gKG<
s:ne pas	@=WT
s:nicht .	@EDj
s:nicht einer	kMH6
s:niet .	;SF_
s:niet met	G9Jl
s:non disdetto	gOI<
s:not .	EHGb
s:not than	aDCG
s:of #	JW>R
s:of .	?==r
s:on .	K;SS
s:on and	XH?W
s:op .	?>1m
s:op {x}	7><u
s:op ⏎	b8UL
s:oponerse la	lML4
s:over factuur	M:Mg
s:par de	d@KG
s:par recommandée	dKE;
s:per .	8?/z
s:peut le	6IIk
s:please within	LeL;
s:poi avanti	aG>N
s:por con	cJD>
s:por más	gJJ8
s:préavi de	XH=N
s:que de	cLDC
s:que el	A=ZQ
s:renew successive	AMAe
s:renew you	mLH3
s:runs {x}	KI>a
s:salvo de	aMMA
s:sans de	HH>i
s:sauf donné	cKF?
s:se a	Z^Z8
s:se en	4)=~
s:se par	bE<H
s:se por	=AeR
s:se prorrogado	FMBc
s:se tous	LAFf
s:sera pour	AJ>f
s:sera sous	KELa
s:si di	QL<Y
s:si entro	H;Gi
s:si per	AMaE
s:sich {x}	dIL<
s:sofern nicht	aLIA
s:su .	Y:=a
s:su es	Q[W=
s:successive of	;K8n
s:sur compte	B<@h
s:t {x}	8E=k
s:te .	WR:R
s:termina {x}	BH>d
s:thank for	LL@b
s:that you	<[LS
s:the for	?KAj
s:the has	jGR7
s:the may	:FHj
s:the period	K?VR
s:to and	>aAF
s:to for	6G:t
s:tot .	CJCc
s:tot met	=KAh
s:total #	>d&K
s:total ¤	JcE?
s:u binnen	H@Dc
s:u niet	V<?W
s:um {x}	bNO?
s:un de	_MR?
s:un di	ZQ<I
s:un se	;?Ij
s:una de	]?b:
s:und sich	]H:Q
s:unles give	kMN5
s:unles party	bML>
s:unter einer	cKL>
s:up {x}	AHc@
s:uw .	_U9J
s:uw is	IE6k
s:van .	EDCf
s:vanno entro	J?Lc
s:voor .	[Z@C
s:vous de	Bba9
s:we'll you	DKDd
s:wenn nicht	Z]I<
s:wij u	EeD@
s:will you	@GGi
s:wordt voor	UKj2
s:y de	?aYB
s:y el	<aWA
s:year {x}	FKCe
s:year ⏎	BKBb
s:you a	F@Ci
s:your .	D=Ck
s:your for	KJ4o
s:your is	?:aJ
s:your runs	DMCf
s:zonder kosten	LbM>
s:zu .	*27}
s:zum und	eGF>
s:{x} #	Ee[=
s:{x} .	[@?V
s:{x} :	YA:[
s:{x} a	]BY>
s:{x} aprè	GI?c
s:{x} aviso	kHG5
s:{x} daarna	=D>h
s:{x} danach	9@YR
s:{x} de	<@[X
s:{x} durata	BGc<
s:{x} en	>A2s
s:{x} ende	CK>h
s:{x} het	:ETZ
s:{x} il	/TCg
s:{x} in	>I<g
s:{x} is	NG:b
s:{x} kündigungsfrist	eF@;
s:{x} la	7OWa
s:{x} le	?[B[
s:{x} les	G@Ah
s:{x} opzeggen	mII2
s:{x} que	UH;X
s:{x} renew	XJ;U
s:{x} roll	UK6^
s:{x} se	LE6^
s:{x} si	]<<K
s:{x} the	WA+^
s:{x} then	BMIa
s:{x} u	M3T[
s:{x} una	DJg;
s:{x} uw	LY>N
s:{x} we	>EJc
s:{x} wordt	_K;K
s:{x} {x}	a3"k
s:{x} à	EJAd
s:¤ .	>SaH
s:¤ for	DEBf
s:¤ if	JbFB
s:¤ is	JbJA
s:¤ per	@@7k
s:¤ {x}	@HQV
s:¤ ⏎	;cBD
s:à de	[a:?
s:à le	DLDa
s:à moment	,BBr
s:à pendant	C?@f
s:è per	:IMc
s:échéance {x}	FJEa
s:être dans	M>Nc
s:⏎ #	>^?J
s:⏎ .	4Sf@
s:⏎ :	TaKB
s:⏎ are	JBDe
s:⏎ de	eb38
s:⏎ der	<7Zl
s:⏎ di	aZD=
s:⏎ en	E??h
s:⏎ in	?EYT
s:⏎ innerhalb	LBJa
s:⏎ invitiamo	NfK:
s:⏎ is	FV?P
s:⏎ la	aB6Q
s:⏎ no	>YCP
s:⏎ obra	ICAb
s:⏎ per	>COX
s:⏎ que	VK8Z
s:⏎ term	DJg7
s:⏎ the	AFOa
s:⏎ u	J?Ce
s:⏎ you	EW9W
s:⏎ {x}	9FK_
s:⏎ ¤	IfF;
s:⏎ à	ca97
t:# # #	S7[T
t:# # ⏎	>b6N
t:# % ⏎	H>Bb
t:# . de	FUb=
t:# . le	C:U[
t:# . ⏎	@CQ]
t:# durata .	LMe;
t:# eur ⏎	?eQC
t:# euro .	P[a<
t:# ¤ .	TP<U
t:# ¤ ⏎	AW0Z
t:. # :	DTc>
t:. # die	CJbA
t:. # il	E?Ge
t:. # ⏎	@gB:
t:. el contrato	<JaJ
t:. en cas	BFKb
t:. il contratto	GIi9
t:. in caso	IEDd
t:. sans nouvell	IMBb
t:. si el	QD@Y
t:. we will	D=Kh
t:. you must	bNIA
t:. ⏎ #	V/&g
t:. ⏎ art	>7bI
t:. ⏎ i	BCCk
t:. ⏎ il	?:Oh
t:. ⏎ la	5aHJ
t:. ⏎ le	2ULa
t:. ⏎ se	R99U
t:. ⏎ si	@AEk
t:. ⏎ the	^>Z?
t:. ⏎ votre	EBc@
t:. ⏎ vous	Dak-
t:: {x} .	KG>a
t:: ¤ #	^7C[
t:? laat het	U=HV
t:a la prórroga	hKH9
t:a meno que	iNM7
t:a tempo indeterminato	;MHe
t:a term of	HId=
t:and renew for	XJ?T
t:art . #	C=VW
t:at a time	iJK6
t:bis {x} .	KE>]
t:bis {x} kündigungsfrist	aK>G
t:bis {x} ⏎	T@[B
t:chf # #	GkC5
t:con preavviso di	IH;_
t:con una antelación	oIB2
t:con {x} de	EMIa
t:contract ends on	EMDc
t:dans un délai	?O@Y
t:de votre part	VF>U
t:del {x} al	]I<M
t:durata . il	LMe;
t:een termijn van	hA<F
t:el plazo de	CR<W
t:el {x} .	*0YZ
t:el {x} y	LE@]
t:el {x} ⏎	@6VU
t:en cas de	<;Em
t:en cour jusqu'au	CNAa
t:en el plazo	CR<W
t:en met {x}	7K@m
t:en un plazo	=6>r
t:ends on {x}	aKBI
t:entro il {x}	>ITU
t:for a further	TH7Z
t:for successive period	ANBe
t:for up to	JECf
t:for {x} .	@NMa
t:for {x} unles	jLL6
t:fr . #	=j9;
t:ha durata di	CLaG
t:hasta el {x}	0=;p
t:il {x} e	fGM?
t:in caso di	B?Bf
t:in qualsiasi momento	:JHg
t:in the last	FGLa
t:in writ within	E=Mj
t:inachtnem van een	aMJ@
t:innerhalb von {x}	AiC;
t:is renew for	CLDd
t:jederzeit mit einer	1HJo
t:jeweil um {x}	hML6
t:jusqu'au {x} .	>HRa
t:laufzeit bis {x}	aI<D
t:le contrat est	XLZ?
t:le délai de	VJ:S
t:le préavi est	XH=N
t:le {x} .	G7[N
t:le {x} et	RK6[
t:le {x} pour	FKd=
t:met inachtnem van	bH:F
t:nicht mit einer	kMJ6
t:niet eens met	I=Lg
t:not less than	hKJ:
t:of ¤ #	JW>R
t:on {x} .	K;SS
t:on {x} and	YH?V
t:op {x} .	@?4j
t:oponerse a la	lML4
t:par lettre recommandée	dKE;
t:please pay within	MaL@
t:poi va avanti	aG>N
t:por {x} más	gJJ8
t:préavi est de	XH=N
t:renew for successive	AMAe
t:runs to {x}	@MJb
t:sans nouvell de	IMBb
t:se prorroga por	XJ<S
t:si rinnova di	VM?S
t:sich um {x}	dIL<
t:successive period of	@L>h
t:sur votre compte	B<@h
t:t m {x}	8E=k
t:termina el {x}	BHAb
t:thank you for	LL@b
t:tot en met	=KAh
t:tot {x} .	CJCc
t:total ¤ #	>]&R
t:um jeweil {x}	bNO?
t:un délai de	[S@J
t:un plazo de	KR4X
t:unles either party	bML>
t:unles you give	kMN5
t:unter einhaltung einer	cLL=
t:up on {x}	DLd=
t:wenn er nicht	[?JP
t:year . ⏎	BKBb
t:your membership runs	FMEc
t:{x} . #	5>X_
t:{x} . daarna	LG@[
t:{x} . il	;FFf
t:{x} . la	5F]V
t:{x} . les	ICCf
t:{x} . si	G>Eb
t:{x} . then	BMIa
t:{x} . ⏎	O?OV
t:{x} al {x}	[H;P
t:{x} and is	SJ=a
t:{x} and renew	[J?Q
t:{x} en wordt	[L<N
t:{x} y se	aJ@J
t:{x} {x} #	>Y@[
t:{x} ⏎ kündigungsfrist	dF@=
t:¤ # .	PLaC
t:¤ # for	DEBf
t:¤ # if	JbFB
t:¤ # is	JbJA
t:¤ # per	@@7k
t:¤ # {x}	B8Nc
t:¤ # ⏎	<aAL
t:à défaut de	VeM8
t:à tout moment	,BBr
t:⏎ art .	9MYN
t:⏎ la invitiamo	NfK:
t:⏎ zahlbar innerhalb	LBJa
t:⏎ ¤ #	HT:T
unit:day	Lv"U
unit:month	W"gS
unit:week	l3.W
unit:year	")c~
w:!	E%,{
w:#	9OTX
w:%	8?@l
w:.	HCJe
w:;	=FTa
w:aan	;VFX
w:aangegaan	GLi7
w:aangetekend	i7=M
w:aangetekende	WH?P
w:ab	Ae3I
w:ablauf	a7EN
w:abo	W@UJ
w:abonnement	<?[L
w:abono	DCLc
w:about	H3Ci
w:abzug	MeF;
w:acuerdo	V>DZ
w:afbetalingsplan	ADBi
w:after	@T1c
w:agence	H:;i
w:agreement	KKf>
w:ahead	a=:J
w:ahí	@CYT
w:al	NT<U
w:algemene	G;aQ
w:alguna	a@@K
w:all	::_I
w:alle	Q8/m
w:alleen	gJ<C
w:allow	6Y:S
w:almeno	P@BY
w:alor	81_L
w:als	](<[
w:also	>JUX
w:altrimenti	2aDS
w:am	ALaJ
w:amount	LdK<
w:anche	YA/[
w:ancora	OD;a
w:ander	P;NU
w:anno	lMW0
w:annuo	JI5k
w:année	XV_7
w:another	LG0e
w:answer	IAJa
w:ante	V"&c
w:antelación	X@OM
w:anticipación	N@CY
w:anualidad	jMD6
w:any	MC<_
w:app	aDX?
w:appeal	MAKb
w:apply	<FEi
w:aprè	1T"i
w:are	PY'V
w:arrendamiento	[Ja<
w:arrendatario	[@@M
w:arriva	F?L_
w:arrive	BJf;
w:article	<NHb
w:as	ZE7T
w:ascensor	JC?f
w:assureur	KKDa
w:así	T;0a
w:attention	Z;VF
w:attiron	]<WC
w:auch	IfT:
w:aufhören	aKHC
w:auszug	V@LS
w:auto	B>R[
w:automatisch	NK:b
w:automática	FGAa
w:aux	B90t
w:avant	Y-9Z
w:avanti	cFS@
w:avez	7MYN
w:avis	^%DS
w:avisa	AJIb
w:aviso	f.2I
w:avviso	7IFk
w:año	Z=XG
w:b	aIMF
w:back	879x
w:bailleur	<HDg
w:baja	[PS?
w:balance	FL@a
w:banco	5P2f
w:bank	@?Bm
w:basta	M^l.
w:bastano	aE>E
w:because	XFa@
w:bedrag	CV7T
w:been	IA,q
w:before	O?=a
w:begleichen	LiL8
w:behouden	WL?V
w:bei	P>,d
w:beiliegendem	NbM=
w:beim	G@RX
w:bent	8=Nf
w:bericht	8F>k
w:berth	VKa?
w:beschwerden	I?Me
w:betaal	NfN:
w:betaalt	@hIC
w:betalen	@YCL
w:betrag	=fEA
w:beträgt	ADe@
w:bewaar	>C8p
w:bezorgd	MgN9
w:bezwaar	L2Lo
w:bij	ML@Y
w:bijna	@Ee>
w:bill	BaAH
w:binnen	1_.W
w:bisogno	EFe?
w:bitte	FI9_
w:bleibt	B@6m
w:blijft	9<4u
w:blijven	B?<o
w:bond	C8aE
w:box	aZR>
w:brauchen	cA@@
w:brief	p[K/
w:but	?X=W
w:cada	C<Ja
w:calendario	]a@:
w:call	O@Aa
w:can	Y=PL
w:canone	M;2m
w:car	^C<K
w:card	EIaD
w:carencia	DD4m
w:carry	>GUZ
w:carta	iD??
w:carte	9F2g
w:cas	?-Fn
w:casa	6:9s
w:caso	N*1j
w:ce	Nj-H
w:celle	REc<
w:certificada	g<G=
w:certificat	GH=h
w:certificato	HH5n
w:cessazione	J<M_
w:change	GDEc
w:changer	VF?a
w:charg	DD=j
w:charge	P?YN
w:check	DBBj
w:chi	]Q@I
w:chiedere	G:Cl
w:chiusura	LCDe
w:ci	RaL?
w:cierre	eCAA
w:cirugía	GD9h
w:claim	B=:r
w:client	P>,j
w:cliente	3:In
w:clos	?J[N
w:cobertura	:U6]
w:code	:PEb
w:come	C4aM
w:complaint	J?If
w:completion	RkI4
w:compte	aR<I
w:compter	=OMW
w:comptez	F>Aj
w:comunica	aGa:
w:conclu	JIf?
w:condition	[YR;
w:congé	c@KB
w:conservé	??=k
w:consommation	:JGh
w:contester	I8Ck
w:continu	]Gc5
w:conto	R?8b
w:contract	[Lc5
w:contrario	aS=J
w:contrato	E7ZT
w:contratto	MLd?
w:copertura	Y@>W
w:correo	UCf5
w:corte	H4Il
w:costo	H=:k
w:così	ML@]
w:cover	==Q]
w:cualquier	9[FT
w:cuando	ADCe
w:cuenta	HK;]
w:cumple	NGa@
w:cuota	?1=v
w:customer	QC;_
w:d	JO5]
w:d'année	ZL^;
w:d'avance	bCZ:
w:da	6_FW
w:dabei	;HVQ
w:dag	aQT<
w:dal	3NKa
w:dalla	C]:P
w:damage	LBKa
w:damit	F2Za
w:dan	F9Na
w:danach	=RZM
w:data	MZa7
w:daten	D=Hh
w:dato	F:Cm
w:davon	PK@Y
w:day	ND=_
w:debe	eV]0
w:deberá	I:Ae
w:della	Qa<N
w:delle	O:A_
w:demande	PC4]
w:demeure	JkB:
w:den	jR<A
w:dentro	Da@L
w:denuncia	KN;Y
w:deposit	E>He
w:deposito	HG@d
w:depui	@61w
w:depósito	XaL=
w:derecho	;X>U
w:derzeit	?BaH
w:des	KJ1b
w:descuento	B^8P
w:desde	>^JH
w:desistir	HLCa
w:despué	20Eq
w:deuda	J??f
w:deux	P68l
w:devuelve	K<Ji
w:deze	:qR1
w:dice	ZE2X
w:die	M1If
w:diefstal	A;Dk
w:dies	9XDQ
w:diritto	J58i
w:disdetta	aHR>
w:dispone	Ei>:
w:dispose	I<Fg
w:disposez	?_AM
w:dit	?I=c
w:do	eD3B
w:doce	MIe;
w:document	GFEe
w:doen	@92q
w:doet	pC@1
w:doit	[3Ch
w:don't	C<Bl
w:donc	V<8c
w:donné	_<MI
w:door	T9VM
w:dopo	?'Rd
w:dos	D;=o
w:dossier	EFIc
w:droit	=M_J
w:due	UK.[
w:dura	I;bB
w:duración	C@q7
w:durante	<=3w
w:durata	97o9
w:durch	9IBg
w:durée	F8q6
w:dus	678v
w:duurt	FAi:
w:dès	PaDB
w:défaut	Ic?C
w:délai	UP)V
w:dénonciation	U@LQ
w:dépôt	HfI<
w:día	?S8_
w:dürfen	C>Kh
w:each	?ROV
w:een	Y7TP
w:eerder	@>Qa
w:eerste	F=]I
w:effect	LIaC
w:eigen	;HWU
w:ein	7PEd
w:einddatum	VEa?
w:einde	YB:Q
w:eine	IbQB
w:einer	T<>Z
w:einhaltung	fFG<
w:einmal	CFaC
w:eintrag	KBHd
w:either	dJBB
w:elk	>HSX
w:elke	W:8a
w:elle	d5Z=
w:email	UH<Q
w:empieza	@BUU
w:end	K<M[
w:ende	bELB
w:endet	OIe:
w:ending	BEp2
w:ends	KH;^
w:enough	eLL=
w:ensuite	W=;a
w:enter	=MLd
w:entonc	R?ZL
w:entrega	JAHg
w:entro	,a5U
w:equipo	E9Sa
w:er	W;UM
w:era	78aT
w:erhalt	EaJD
w:erhalten	GdI@
w:es	[O^:
w:esa	FIg:
w:escrito	cCK@
w:essere	::Qd
w:est	U;TN
w:esta	9aKE
w:este	MR:W
w:está	8DaP
w:etwa	>IEi
w:eur	Ee=D
w:euro	>TcB
w:every	>F6t
w:expir	NIaD
w:expiry	RK?X
w:extend	_G:J
w:factura	5aGF
w:facture	EhD:
w:facturé	K4Df
w:factuur	CGIa
w:fait	WAa>
w:fall	j0K<
w:familia	=BNa
w:fare	<]@L
w:fattura	?fA=
w:faut	k?4<
w:fecha	X3QP
w:fermo	E?=l
w:fijo	;>aP
w:file	CKJa
w:fin	e6LC
w:final	BKMa
w:fine	q>>3
w:finisce	U?Ba
w:fino	GT<[
w:first	M?NX
w:fix	LDLa
w:fixed	A;cC
w:for	N:M[
w:form	H<Jh
w:forma	WbB@
w:formule	@Il5
w:fr	@g8?
w:frai	:_CQ
w:free	?FBh
w:frist	aC:P
w:from	YP6P
w:further	TbN<
w:für	V6PR
w:gaat	>CXP
w:garantie	A9.|
w:garantía	M;6o
w:geben	NE=_
w:geef	<AIh
w:geen	H9<h
w:gegen	F,Hw
w:geht	jEB<
w:geld	@<Hl
w:geschlossen	MGi5
w:get	:7<u
w:gilt	Y3b>
w:give	Y7<T
w:gli	MZ9O
w:go	=GBh
w:goed	A:6o
w:graag	OS<R
w:grati	=>7q
w:gratuitement	CC:n
w:ha	9/^W
w:haben	K0Gh
w:hace	5W:V
w:had	Q5QU
w:haga	C@Cd
w:hai	:Z]C
w:half	HECa
w:has	R5KZ
w:hasta	8IWV
w:hat	K0YW
w:have	T?/c
w:hay	o?59
w:hear	]C?H
w:hebben	J6XY
w:hebt	7gY<
w:held	LJBb
w:herinner	CdI@
w:hiermit	Ch[2
w:hinweise	C7Bp
w:hoeft	E;YZ
w:home	>HFh
w:hoy	L:<m
w:huur	@?Lc
w:huurder	H><h
w:hábil	-UPW
w:höchsten	;@?p
w:ich	gEH<
w:igual	ZIa8
w:ihn	[E@J
w:ihnen	*R/i
w:ihr	[;[C
w:ihre	<ECg
w:ihrem	?JFf
w:ik	R;ZJ
w:ils	McL;
w:im	QS@O
w:immer	<ERa
w:inachtnem	cI:D
w:informe	BIFb
w:initial	MHe;
w:innerhalb	@aMH
w:innert	Df>?
w:internet	DaX9
w:into	V:[L
w:invece	hD<A
w:inviata	C9<k
w:invitiamo	NfK:
w:invoice	C[>L
w:iscritto	eHD<
w:issu	Kca4
w:issue	HX^>
w:it's	c8NC
w:its	LU?W
w:iva	N?8f
w:ja	IDBa
w:je	aVCC
w:jederzeit	7FBm
w:jetzt	:A5q
w:jour	GX>S
w:jusqu'au	Q9TP
w:jusqu'à	?ELd
w:just	8IWW
w:kalenderjahr	NDBa
w:kan	N=8a
w:kann	O^?I
w:keep	WB_>
w:keine	8F>m
w:kept	II?f
w:klachten	J-Et
w:km	LBAb
w:kommen	__H9
w:komt	MB<b
w:kostenlo	HCId
w:krijgt	.Z1^
w:kun	Y;3]
w:kunnen	EIEa
w:kunt	:>Er
w:kwijtscheld	M;Jf
w:können	P2@b
w:kündigen	Y?CL
w:kündigungsfrist	b?5F
w:l	23?v
w:l'abbonamento	9A[M
w:l'abonnement	E=Ja
w:l'anno	WA>X
w:l'app	KD9f
w:l'avance	a=LE
w:l'envoi	=b?D
w:laat	[8>P
w:landlord	9VI]
w:lang	;,^P
w:langer	9=<n
w:las	GJ"l
w:lassen	@@Gh
w:last	97WX
w:late	DT<V
w:laten	>D>i
w:later	4A?s
w:laufzeit	R4d>
w:laut	RB@Y
w:lavorativi	J/Ap
w:law	?OYO
w:lease	UHc;
w:least	VR6Q
w:leest	9Gp/
w:left	B==n
w:lei	6Y4[
w:les	9Q2g
w:let	_;VD
w:letter	DX@P
w:lettre	aEKA
w:letzten	:=;n
w:ley	H_:M
w:licence	NJaB
w:lift	KGCd
w:like	H?aG
w:limite	82Av
w:livraison	U2Jg
w:llegado	aKIB
w:lo	WI0X
w:locataire	^?AM
w:location	<DaP
w:loi	?OD[
w:long	aK?I
w:look	FD:m
w:loopt	a;TI
w:looptijd	YFl.
w:lopende	]IU?
w:los	/Y"d
w:luego	D??e
w:länger	R@BX
w:läuft	G@aM
w:ma	PW:M
w:maand	NJ?^
w:maar	dAY8
w:mail	nO>8
w:make	A84q
w:mal	N>Ia
w:mancanza	D[2Y
w:massimo	A7?p
w:matter	BKCe
w:may	2>@{
w:me	lX?4
w:medico	EB1t
w:meer	T3>j
w:meet	=GAj
w:mehr	];RH
w:meld	>?<j
w:melden	>'Ey
w:member	[E=O
w:meno	a@=L
w:merci	a^<8
w:mes	7CFn
w:mese	AD9i
w:met	T1OU
w:metton	LmL2
w:mi	e;R:
w:miete	YI?N
w:mijn	YD^:
w:mindesten	F>Cf
w:mindestlaufzeit	OFj4
w:minimum	9<aS
w:minsten	Z<7R
w:mismo	J7UV
w:moet	V?>^
w:mogen	>?Bl
w:moin	W5CX
w:mois	ZV^6
w:moment	-C4z
w:momento	/GFp
w:month	6D@s
w:mora	=25r
w:more	Z?:W
w:move	B?Ff
w:muss	a7<Q
w:más	9I4m
w:máximo	=A:l
w:médiateur	KBHb
w:médiation	LHFa
w:médical	FI?f
w:mínimo	S>aF
w:n	SeN6
w:n'a	F>VV
w:na	5T>]
w:naar	X:DS
w:nach	0^.[
w:nada	M[Z>
w:nadat	HcI@
w:natural	Pf1B
w:ne	J.8m
w:need	WB:Q
w:nel	<a6P
w:net	?q14
w:netto	>a7G
w:neue	=ECj
w:new	.:aV
w:next	CF;f
w:ni	;];O
w:nicht	dHHD
w:niente	=D>i
w:nieuwe	SH=W
w:no	]?QJ
w:noch	:0Ho
w:nog	.Z*b
w:noi	J?=a
w:noleggio	V>XI
w:norma	H?<m
w:nosotro	6>Gk
w:not	[[;E
w:noth	OE4a
w:notice	VH7X
w:notifica	AbBB
w:notificación	MP?U
w:notification	L;Je
w:notre	<R=^
w:nous	[O@M
w:nouveau	9G;n
w:nouvell	FL@f
w:nuestra	SW>L
w:nuestro	KbJB
w:nuevo	[14a
w:number	UF?X
w:numéro	I@[P
w:nuove	9KDh
w:nuovo	<D=k
w:nächste	dWC?
w:o	TV:R
w:obra	B<6n
w:oder	^8;a
w:off	9-Zc
w:offert	C=SU
w:office	e<HB
w:oggetto	>9iB
w:ogni	G:.u
w:ohne	WcJ<
w:old	EG;l
w:oltre	:b8J
w:om	4V;W
w:ombudsman	HGIc
w:on	L5XU
w:once	?M@^
w:only	@A]I
w:ons	[,NQ
w:onze	T@PO
w:ook	D:4m
w:op	NBdA
w:open	BC<j
w:opgezegd	>H<g
w:opnieuw	?C7p
w:opzeg	dLA?
w:opzegg	aJ>I
w:opzeggen	k>:<
w:opzegtermijn	L3?a
w:or	cXI<
w:other	aA<F
w:otro	[5RJ
w:ou	Dk,F
w:oud	JI8i
w:our	3RMa
w:out	F7Gb
w:ouvrabl	A;Bj
w:ouvré	G29o
w:over	PT9W
w:overeenkomst	GGe@
w:overmaken	MaN?
w:p	@GS]
w:paga	_/>Y
w:pagamento	7c:H
w:pagar	Hm;6
w:pago	<M<^
w:paid	>V8U
w:paiement	=O<X
w:par	eIW:
w:para	[a6E
w:park	:@Ap
w:part	Z<GP
w:parte	U6YK
w:partei	WaGA
w:parti	VB=V
w:partir	AJDa
w:partire	IAEa
w:parviendra	D?Ih
w:pas	I-Cf
w:pasado	B>R[
w:pass	K=Fh
w:passé	Dd;L
w:payable	HwC(
w:payment	@U;U
w:pendant	<6Dl
w:per	_+HU
w:periode	^H?N
w:periodo	]@UE
w:permanencia	1@fK
w:pero	=:Ka
w:person	>LFe
w:petit	HE7h
w:peut	9/9|
w:piano	<>;k
w:più	?^BR
w:plan	QS;U
w:plazo	FLm9
w:please	Lp=:
w:plus	F>?g
w:podrá	J5@g
w:poli	Y>WJ
w:por	i<U<
w:porque	_bX5
w:possible	;FAk
w:possono	>AGe
w:posto	Q_5F
w:potenza	LBId
w:pratica	JCIb
w:preaviso	f;6D
w:preavviso	a=AE
w:premie	E6:n
w:premium	;BOa
w:première	GDFa
w:prend	HBHe
w:presentar	F:@m
w:presente	3r29
w:previo	a<?H
w:prezzo	9DKc
w:price	9HLa
w:prij	aJCE
w:prima	X:?S
w:primero	D>;l
w:primo	[8;Z
w:prior	[I>Q
w:prorogato	VI8]
w:prorrogado	XJa=
w:prossima	bEBC
w:provider	CHEd
w:provision	?QHW
w:prueba	G?SW
w:préavi	m//D
w:présent	F?N_
w:présente	KmK2
w:prévenir	4ECo
w:próximo	Rc[5
w:ps	BDi;
w:pued	5@@p
w:puede	8I7l
w:puis	@USN
w:put	>X9S
w:può	1K>j
w:période	;?aU
w:qr	LiL7
w:qualsiasi	:JHg
w:quando	4X:]
w:que	K8N]
w:queda	H.ZR
w:qui	f[P4
w:quien	bGDB
w:quindi	9X5V
w:quota	Wa>G
w:qué	>EST
w:rappel	8U@V
w:rata	@BDg
w:rate	W8XI
w:rather	eMH;
w:reach	MQ?V
w:read	BGEa
w:recedere	ABBd
w:recepción	IcCB
w:rechnung	9hB?
w:rechnungsdatum	NaM@
w:rechtzeitig	:GEh
w:recibo	:b3M
w:reclami	J?Fa
w:recommandé	gNE<
w:recommandée	kFO1
w:reconduction	L?PV
w:reconduite	WHa9
w:record	PJ<a
w:recour	E>Ie
w:reken	aaU5
w:rekenen	?WKO
w:remain	VJ?T
w:remboursement	K:Ih
w:remplacé	HB9m
w:rendez	??Ih
w:rendu	@9Fk
w:renewal	4N=o
w:renouvelle	_L_7
w:renouvelé	SJ8X
w:renovación	Q@@W
w:rent	>O;e
w:rental	JBBa
w:renueva	eGW;
w:repart	aIPD
w:report	A:Hk
w:reposición	N4Fc
w:rest	:DXP
w:resta	?D:p
w:reste	E=Cj
w:return	K3Al
w:richiesta	?9Cm
w:ricorso	I5Bo
w:rien	96Bm
w:right	?a=F
w:rinnovo	V@aD
w:rinuncia	hLF:
w:ritardo	K=Dj
w:ritiro	a6AP
w:ruht	IDLb
w:rule	PD@Z
w:runs	_EW=
w:règlement	UZW;
w:réception	OU8T
w:réclamation	H;Dk
w:réponse	ICDd
w:résiliation	n??7
w:s	d5Z=
w:sa	QM@S
w:sagt	dLJ<
w:saisir	LC?f
w:salvo	aRAE
w:same	cF3M
w:sans	3IFg
w:sauf	a=NE
w:save	HJEa
w:scade	REh7
w:scadenza	a4RJ
w:schade	F=Di
w:schreiben	GfC?
w:schriftelijk	t2>8
w:schriftlich	^@TC
w:scritta	HaV?
w:se	W<VL
w:sein	[B;T
w:seit	C>?m
w:send	GV?T
w:sera	KG(k
w:service	NA<a
w:servicio	UN9R
w:shown	MDCa
w:sich	T3RV
w:sie	YH7U
w:siempre	=;Bl
w:siguient	:[<M
w:siguiente	Q?=a
w:since	D<;n
w:sind	<GUY
w:siniestro	C9:l
w:six	UL]@
w:so	Z7GS
w:socio	bHV<
w:soin	K8Hi
w:soit	VaT7
w:sola	?WHQ
w:solito	H;<l
w:solo	_:RD
w:somme	A_W@
w:son	f+9P
w:sono	6P_F
w:sonst	]U;E
w:sont	<Z8S
w:sous	MR8W
w:souscrit	JMaA
w:später	BIEc
w:staat	XB:a
w:stand	E<>j
w:standard	bGI@
w:statt	E7TW
w:stesse	aMEC
w:still	HF<j
w:stillschweigend	aK>I
w:stoppen	aCX;
w:stuurt	b<CF
w:su	K@VT
w:sua	aC_?
w:subject	D?7k
w:suffit	aGIB
w:sul	fC3M
w:suo	TB6d
w:superada	IG9g
w:sur	OE4c
w:sus	JD?]
w:suspenso	E@Hh
w:tag	ELEb
w:take	;*Nx
w:tard	NU/X
w:tardar	GC>b
w:tarif	SA:]
w:tarjeta	KHaB
w:tauschen	ICJd
w:tegen	a>4T
w:tegenbericht	ZJ@Q
w:telken	Z@LL
w:tell	K6@f
w:tempo	5UL[
w:ten	GO9^
w:tenemo	AHDe
w:tenzij	a>?L
w:term	JHo4
w:terme	[A[@
w:termijn	e?PC
w:termina	=9TW
w:terminate	=JKb
w:terug	F;Bj
w:tevoren	X93R
w:textform	]C9S
w:than	D=7n
w:thank	KI?e
w:the	J<Qa
w:them	GGHb
w:there	Ua;I
w:there's	CMEd
w:they	_91J
w:this	5ZOR
w:ti	>E<k
w:tien	B@ZL
w:tiene	3EO_
w:time	KZ3R
w:toch	M<Ad
w:told	:B?j
w:tomador	UH<R
w:ton	WCc:
w:tous	L@Eh
w:tout	=26w
w:toute	Y8WG
w:transcurrido	Ka;M
w:tras	[9BT
w:trascorsi	D3Aq
w:treinta	[?AO
w:tribunal	IN=]
w:tu	Q7^F
w:tutto	R5NX
w:término	_B[<
w:u	>YWH
w:uit	=>Ma
w:uiterlijk	SH@V
w:un	bU?B
w:una	G;M_
w:und	VEaA
w:under	<DWT
w:unles	nKF8
w:unpaid	J]=J
w:uns	h.IF
w:unter	h>F=
w:up	aJOD
w:us	U::a
w:use	CIGf
w:uso	JBf>
w:uw	N.N^
w:va	a:>V
w:vale	:RYJ
w:van	aNLC
w:vanaf	QR2X
w:vanno	S=>c
w:vanzelf	>>k9
w:vast	A>aG
w:vencimiento	af+>
w:vengono	HACg
w:verhuurder	5HDk
w:verlengd	aCQ?
w:verlängerung	AC6i
w:versement	@_CF
w:verser	HuD*
w:versé	D9Fh
w:vertragsende	QC@a
w:verzug	@YJO
w:vi	XT]:
w:via	ZDZ@
w:viene	X:9a
w:vigencia	PAi7
w:vigente	;CXV
w:vigueur	JI@b
w:vincolo	?EZL
w:visit	<FFi
w:vol	Y9SR
w:voldoen	OfN:
w:volta	=G8q
w:vom	I.Qc
w:voor	R/]K
w:vooraf	JR9[
w:voorhand	gA:B
w:voortgezet	SI3_
w:vorher	M2D[
w:vos	O0Be
w:votre	a%cB
w:vraagt	<6Er
w:vuole	fBP9
w:vóór	PJ8a
w:wait	YH:U
w:want	iE<;
w:warn	PD@Y
w:warranty	KCAd
w:was	86Q]
w:we	U76a
w:we'll	1UaM
w:weer	L<Ca
w:weiter	K@Ha
w:weitere	MH@_
w:wenn	ZP:P
w:wer	Q=8X
w:werden	<P=a
w:weten	P7:Z
w:where	NI?a
w:which	F<O_
w:who	c[;=
w:wie	SL,Y
w:wij	:PHa
w:will	?OIa
w:winter	ZIe7
w:wir	@^9X
w:with	?GNa
w:within	:T<a
w:without	CW<X
w:wollen	fHI:
w:worden	M.4l
w:would	NI>Y
w:writ	a;LF
w:written	dC<F
w:wurde	MBaC
w:während	KBHd
w:x	>K1e
w:y	K@]N
w:ya	N6LZ
w:year	t@K1
w:you	B<U^
w:you're	L@aD
w:your	M?aH
w:zahlung	@ZHL
w:zeggen	SW6O
w:zelf	F>Hb
w:zich	K<<f
w:zij	SJ:W
w:zijn	V_5G
w:zit	SBb>
w:zonder	KF9b
w:zu	0^3Y
w:zugang	=f=@
w:zum	rK7:
w:zur	8D>g
w:{x}	P8jE
w:¤	1SNZ
w:à	Xa<J
w:ça	MW@Z
w:è	M9H_
w:écrit	S8TO
w:été	21]a
w:être	F/Av
w:überweisen	<cJB`,
};
