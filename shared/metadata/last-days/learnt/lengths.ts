// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04862,
  lines: `a:!	M'/v
a:#	0BOb
a:%	=,;z
a:.	M?Jc
a::	8R"x
a:?	,WPO
a:a	Pa?K
a:aan	:KRa
a:ab	Yf?7
a:ablauf	j;AC
a:abzug	MeF<
a:after	4B4u
a:agreement	VH@Z
a:ahead	b=<G
a:almeno	:MLa
a:als	:7Ok
a:am	DLl>
a:an	>KK]
a:anche	aJ?F
a:ander	QB<X
a:année	CMc?
a:ante	b(%P
a:antelación	RE>V
a:anticipación	VA@O
a:anticipo	LH@Y
a:aprè	*X&b
a:are	KC;i
a:arrive	CKg9
a:art	:NYV
a:as	AH>e
a:assureur	KLCa
a:at	@YUJ
a:auf	ga:9
a:avant	a22O
a:avec	R@EY
a:avis	;7Dm
a:aviso	=<An
a:año	A?aK
a:back	CGCd
a:bank	IEMa
a:be	^Na=
a:before	V@/X
a:begleichen	KiL7
a:bezorgd	LgN9
a:bij	OE:]
a:bill	K;Kh
a:binnen	P0=j
a:bis	1Xk6
a:brief	e^<8
a:but	FC>g
a:calendario	ea@5
a:cancel	VK<T
a:carta	_G=B
a:carte	Fd;C
a:caso	P<BZ
a:ce	=q98
a:cette	bMGC
a:charge	FCIg
a:che	aNKD
a:chi	5KUZ
a:ci	Ua5I
a:cirugía	GD8i
a:claim	KEEa
a:cliente	6IKg
a:como	XA?Z
a:compter	=OMW
a:con	4P9m
a:condition	EM@d
a:condizioni	?J<f
a:contract	]Da=
a:contrario	7Z=V
a:contrato	=BYX
a:contratto	baI=
a:così	EL?c
a:cover	@HBi
a:cualquier	?[HP
a:cumple	IKl4
a:curso	dIJ>
a:d'avance	dCT<
a:da	4bWO
a:daarna	=Ui8
a:dal	9TJS
a:dalla	,X7[
a:dan	77Zc
a:danach	YYa9
a:das	fd82
a:dat	L9QU
a:data	Y]V:
a:date	OaJA
a:de	N[:R
a:del	Na:H
a:della	Uc6D
a:delle	6HEl
a:demeure	C:Kh
a:den	lMA<
a:der	[Z/G
a:des	^T;H
a:desde	7_BK
a:despué	I:TW
a:deze	C~E%
a:di	a=@Q
a:die	W"=s
a:dies	@fG>
a:disdetta	8H]Q
a:do	eF8?
a:don't	IDCd
a:donc	Y89_
a:door	IDdB
a:dopo	X;=Y
a:droit	B=R]
a:due	G66o
a:durch	HJFa
a:dénonciation	3IR_
a:día	@W?P
a:each	>TOS
a:een	?0aR
a:ein	B67n
a:einddatum	MFbE
a:einde	ZC?L
a:eine	<BAj
a:einer	;FFh
a:el	Fe]6
a:email	AJ>g
a:end	C=T[
a:ende	cELA
a:ending	CHi9
a:entro	9=1w
a:er	SG_?
a:erbij	6CZO
a:erhalt	GiK7
a:es	A4Nf
a:est	YYT<
a:está	:FZR
a:euro	3bh7
a:fall	8EWX
a:fecha	X;@V
a:fee	DHKd
a:fin	k>K=
a:fine	fLK;
a:frist	]9DL
a:from	GL=a
a:fällig	@bDE
a:für	]?SI
a:garantie	B@7p
a:geen	E<>j
a:gekündigt	iI:D
a:geschlossen	AIk5
a:go	>JKd
a:grati	CA9k
a:has	F@OZ
a:hasta	>3aQ
a:have	G:Ap
a:hay	fEB?
a:heeft	FBId
a:het	aF=J
a:hábil	/Y4Z
a:i	UaP>
a:if	F6Hc
a:ihnen	B?Ck
a:ik	3GWX
a:il	<RWN
a:im	Y.3X
a:in	]-JR
a:intende	[NY;
a:is	ePN9
a:issue	Iad4
a:it	T8CU
a:it's	ZG]?
a:its	K>Ha
a:je	IF/a
a:jour	=a?S
a:jusqu'au	G@_H
a:kann	;_DJ
a:km	HDBe
a:kündigen	[@DK
a:l'avance	e<@B
a:l'envoi	=b?D
a:l'échéance	fU=;
a:la	NT/Z
a:lang	D,ZO
a:las	6C8w
a:last	NJ@a
a:late	HFIc
a:later	6BAp
a:lavorativi	P.@k
a:le	HEgD
a:lease	YL]=
a:least	?NBf
a:les	aa<9
a:letter	;]CI
a:lettre	dIP:
a:ley	ECIb
a:lo	SR+b
a:loi	@3Dp
a:los	B24x
a:mail	^_P8
a:may	EC?h
a:me	L<0a
a:melden	B-Jr
a:mes	8JHk
a:met	T7aJ
a:mit	A@YY
a:mogen	BACj
a:moin	VI9X
a:mois	QAc>
a:moment	@G4o
a:month	AGDf
a:more	aLCD
a:move	HAHf
a:más	0W,g
a:même	>HSZ
a:möglich	KFHb
a:na	7T0]
a:naar	T:.[
a:nach	4a7L
a:nadat	GcIA
a:natural	Qe1A
a:ne	NA/i
a:netto	A]<J
a:new	EJDb
a:niet	??SX
a:nieuwe	UI=T
a:no	J/:g
a:nos	<a?V
a:not	aEOE
a:notice	KK*d
a:notification	L;Je
a:nous	LM%f
a:o	YU'Z
a:oder	Y0Kk
a:of	VP:U
a:off	IDAf
a:ohne	Ba]:
a:ombudsman	IGJb
a:on	N*K]
a:ons	P74l
a:onze	ZN:L
a:op	]?k1
a:open	CD=g
a:opzegtermijn	@@=g
a:or	iV?;
a:otro	Y?b<
a:ou	Fe:E
a:oud	JJ8i
a:our	=EP[
a:out	T<TM
a:ouvrabl	E=Gf
a:ouvré	43:w
a:over	aaS:
a:par	UP]@
a:para	5j4N
a:part	GDIa
a:parti	>MKa
a:partir	>BM_
a:pas	J:1n
a:payment	EU@T
a:pec	BJ8h
a:per	N'J_
a:period	dKY5
a:periodo	XNY@
a:período	]M];
a:peut	J<Bl
a:please	^WF?
a:plus	->Cs
a:por	o*[/
a:preaviso	aG<K
a:preavviso	kE99
a:première	HDHa
a:presente	Dx@'
a:price	GK@a
a:prima	[;)U
a:prior	lKK6
a:prix	IH>e
a:provision	@VJR
a:préavi	I>:d
a:présent	G?@f
a:puis	E@VW
a:può	9=:p
a:qr	MeL;
a:que	<QK]
a:qui	[c@;
a:rate	QBc?
a:recepción	PeD;
a:recibo	HdBA
a:reconduction	<J]P
a:rekenen	>XKO
a:renew	cS^4
a:renewal	JF@b
a:rental	?KGe
a:rinnova	HKaI
a:rinnovato	[NY;
a:réception	FZ<R
a:s	e>4I
a:sa	LDIa
a:salvo	0IGo
a:same	MH6a
a:sauf	3HXY
a:scadenza	^7KI
a:schreiben	EgK:
a:schriftelijk	bFEB
a:schriftlich	lCT3
a:se	CRo:
a:sein	fHE<
a:senza	M^]?
a:sera	UG9b
a:service	EJFa
a:shown	DHFc
a:si	P-UQ
a:sich	^;g8
a:sie	F7RZ
a:siempre	>AEh
a:siguient	@W@O
a:siguiente	YC>Z
a:sin	]bO8
a:since	E=;m
a:sofern	7IYQ
a:soit	[bA9
a:son	F;7k
a:sonst	dDBE
a:spätesten	?aAH
a:stilzwijgend	ULe7
a:su	aTHB
a:sul	kHC<
a:superada	HG8h
a:sur	F?8o
a:tacitamente	XMa;
a:tard	=J9i
a:tegen	NK6_
a:tenzij	6KEi
a:term	a=_;
a:termina	=AYL
a:termine	HEeB
a:terug	I0Eq
a:tevoren	Z86O
a:than	9LIh
a:that	]3;R
a:then	CEaG
a:they	^B:G
a:this	2gOC
a:tien	ED>j
a:time	CE=n
a:to	N@VP
a:tot	FGbA
a:tout	JJBb
a:u	:D@i
a:um	^Aa6
a:un	cYB<
a:una	,>6}
a:und	KDz)
a:unles	%FNn
a:us	:H6k
a:usted	@:=r
a:uw	a9QK
a:va	a;WL
a:vanaf	ET;V
a:vencimiento	g]69
a:verlängert	EDbA
a:verlängerung	PJ<T
a:via	cK@A
a:von	70Rb
a:voor	R3_I
a:vooraf	J>9b
a:voorhand	gA:A
a:vorher	P28[
a:votre	V@LS
a:vous	AW6_
a:want	jI@7
a:we'll	K<Ig
a:wenn	:L?l
a:werden	;ZEV
a:weten	L;;a
a:which	U>MY
a:wieder	XaP=
a:wij	::Ao
a:will	L[[?
a:wir	aQ=K
a:wird	U4Ga
a:with	PT8V
a:without	JH>f
a:worden	W1>a
a:wordt	[^O<
a:writ	UB7T
a:written	SD=X
a:x	F33q
a:y	4;eU
a:ya	?7Jd
a:year	gKC>
a:you	L0Jb
a:your	YN&X
a:zijn	SW=M
a:zu	8h?D
a:zugang	>fA>
a:zum	mR=9
a:{x}	D/~5
a:¤	)@Li
a:ça	GE7l
a:è	H-Lc
a:être	K<Hh
aa:# #	NJ6]
aa:# %	@"=~
aa:# euro	5Rj?
aa:# km	KIDb
aa:# {x}	JA4n
aa:# ¤	96[a
aa:. #	M-]Q
aa:; in	?HVV
aa:a #	B?=o
aa:a la	fOBA
aa:a partir	E8VV
aa:aan vast	@GCg
aa:ahead .	S@BU
aa:al vencimiento	eCHB
aa:al {x}	GDaB
aa:am {x}	AHm8
aa:an .	4E?s
aa:ante .	Y=:M
aa:ante de	L@IZ
aa:anticipación a	nLK1
aa:aprè la	AW<S
aa:aprè mise	C=Kf
aa:art .	<:a]
aa:at the	?a9O
aa:at ¤	MNBa
aa:au moin	aKAG
aa:au plus	?Q;c
aa:avant .	8;@m
aa:avant l'échéance	hJD8
aa:avant la	T>?U
aa:avant le	PH>V
aa:before it	DIDa
aa:before the	_G?F
aa:before {x}	hOH9
aa:begleichen .	KhM8
aa:bij u	K^[;
aa:bis {x}	=Cj:
aa:brief bij	McN>
aa:dagteken .	N<Ne
aa:date .	fGCS
aa:date of	BnD3
aa:de #	Dcc4
aa:de antelación	TE@R
aa:de dagteken	N;Nf
aa:de garantía	HEFd
aa:de la	@R;Z
aa:de las	<ICk
aa:de preaviso	^H>H
aa:del {x}	S7Q_
aa:della presente	HnE2
aa:desde el	=eP;
aa:deze brief	JkK5
aa:di preavviso	kE98
aa:dies schreiben	EgK:
aa:du {x}	M8>g
aa:e così	FMAa
aa:e si	EMl6
aa:einde van	YK@K
aa:einer frist	DM:g
aa:el {x}	4+r=
aa:en demeure	C:Kh
aa:en el	S0=a
aa:ende der	jG@9
aa:er nicht	:K?j
aa:es nicht	FM<h
aa:fecha de	[4I]
aa:fin de	aHEF
aa:garantie .	JKFa
aa:gekündigt werden	BLMa
aa:gekündigt wird	iMK5
aa:hasta el	D;WQ
aa:het einde	ZC?L
aa:hábil .	@4Cs
aa:hábil siguient	N3Mn
aa:il {x}	4Mk9
aa:in a	IJJa
aa:in textform	hFK>
aa:in writ	YC<M
aa:invoice .	KhI8
aa:it ends	8LKh
aa:jusqu'au {x}	IJe<
aa:l'échéance .	X>AT
aa:la date	6UEZ
aa:la fecha	[4I]
aa:la fin	c?@G
aa:la ley	EDIa
aa:la notification	L;Je
aa:la recepción	KeL<
aa:la réception	HY<R
aa:las part	?MFe
aa:lavorativi .	CADl
aa:le {x}	EGo2
aa:mail .	a[H9
aa:met {x}	=JaC
aa:mise en	C:Kh
aa:mit einer	AM9j
aa:moin avant	eMJ;
aa:más .	<IFj
aa:na de	EX?O
aa:na het	I<Hg
aa:nach der	:PHX
aa:nach zugang	@iB:
aa:nadat deze	KhM8
aa:netto .	KnL1
aa:nicht mit	EM;f
aa:nicht spätesten	FMFa
aa:nicht {x}	>N?k
aa:notice .	"XAp
aa:notifica .	G@Hc
aa:of this	8hA?
aa:of {x}	<SWZ
aa:ohne abzug	MeF<
aa:on the	HJ:f
aa:on {x}	A8W[
aa:op voorhand	gA:A
aa:op {x}	7>m7
aa:out .	a@Z>
aa:ouvré .	?AAl
aa:para cirugía	GD8i
aa:partir de	H3Em
aa:plus .	9FJm
aa:plus tard	>L<f
aa:preavviso .	oJ=2
aa:presente .	HkF5
aa:prima della	aG?L
aa:prior to	oMM2
aa:que se	RHc;
aa:que vous	8?;q
aa:ricevimento della	LhG8
aa:rinnovato per	aNV=
aa:s notice	eH??
aa:salvo disdetta	?NBe
aa:salvo que	>MHf
aa:sauf dénonciation	;MAg
aa:scadenza .	YA=O
aa:schriftlich gekündigt	aMDD
aa:se termine	TKa=
aa:sein .	aMJ@
aa:si intende	[NY;
aa:son terme	aNM@
aa:suivant la	AHMc
aa:termine le	TKa=
aa:terug .	K8Mi
aa:textform gekündigt	bOO>
aa:the date	BvB+
aa:the end	GJ>c
aa:the same	9I9q
aa:the term	bI@B
aa:this letter	;VDR
aa:to the	[E<Y
aa:to {x}	BKe>
aa:unles you	>MDj
aa:van de	[T7N
aa:van tevoren	Z98O
aa:vast .	>IDi
aa:vencimiento .	b?BI
aa:verlengd .	JJ2i
aa:vor ablauf	dK?A
aa:vorher .	K@DZ
aa:votre assureur	KLCa
aa:wenn er	=LBg
aa:werden .	6IIm
aa:wird .	b8HN
aa:with {x}	DMJa
aa:written notice	UE?T
aa:y se	>Kk<
aa:you cancel	FNFa
aa:zu begleichen	KiL7
aa:zum ende	bIB@
aa:zum {x}	_Ka:
aa:{x} .	G:}-
aa:{x} ;	@Hh:
aa:{x} and	BIf;
aa:{x} e	NKf;
aa:{x} notice	;K8q
aa:{x} prima	>L;i
aa:{x} vor	ANAh
aa:¤ #	2EMa
aa:à l'avance	e<@B
aa:à partir	HM=a
b0:#	F>6i
b0::	kdG.
b0:a	(e<T
b0:ab	CFDd
b0:about	:CBn
b0:after	@O8^
b0:al	JDCg
b0:alle	7<4u
b0:almeno	_?;J
b0:als	(8;{
b0:altri	/U+g
b0:and	?AAk
b0:another	?I1p
b0:aprè	@==n
b0:auf	DIl4
b0:avez	AT4Y
b0:binnen	.f/O
b0:bis	AGLc
b0:bitte	>aLS
b0:by	<J?l
b0:cada	;?0u
b0:con	a/%R
b0:conservé	EFEd
b0:d	DV5^
b0:da	5X6d
b0:dan	@U4Z
b0:das	aMMA
b0:depui	C;4r
b0:di	6GgJ
b0:dopo	>5<z
b0:dura	>@g>
b0:durante	>>8s
b0:durée	:>s-
b0:duurt	ACd?
b0:en	,0+~
b0:entro	4].T
b0:every	@C6o
b0:for	C:YW
b0:further	7b7O
b0:für	+;aQ
b0:garantie	LJ>d
b0:hasta	FGHa
b0:have	;T>Y
b0:höchsten	?FCj
b0:in	1M(p
b0:innert	Cf>?
b0:is	=1Ta
b0:jeweil	,GNe
b0:jusqu'à	?DLd
b0:kündigungsfrist	mD73
b0:last	<B5t
b0:laufzeit	3<YL
b0:least	a??K
b0:les	8Z;R
b0:los	8Q1^
b0:me	pLJ0
b0:met	9>Cj
b0:mindesten	G@Cc
b0:minsten	Z<7R
b0:mit	^8)M
b0:na	D;WT
b0:net	Ak2;
b0:nicht	iLI6
b0:noch	?>7p
b0:nog	/e,L
b0:of	2NcF
b0:ogni	=G/w
b0:on	2GFp
b0:ons	cKb/
b0:opzegtermijn	Q:>U
b0:otro	1C7v
b0:over	HG:j
b0:pendant	<7Cl
b0:per	"+Za
b0:por	%9Xa
b0:pour	"7a[
b0:primero	HBAf
b0:résiliation	aGHB
b0:sous	<W;V
b0:term	=5v+
b0:than	K@<c
b0:tiene	AV?U
b0:to	;:?s
b0:tot	K7>f
b0:trascorsi	F7Am
b0:twelve	@IYN
b0:u	[65T
b0:uiterlijk	bD?E
b0:um	)BAt
b0:unas	GFEa
b0:uns	aJJC
b0:upon	MG@]
b0:vale	?<aE
b0:van	V8ZI
b0:voor	.<XS
b0:weer	=E8n
b0:weitere	;HCj
b0:wij	AIHc
b0:wir	)8/~
b0:with	AJIb
b0:within	;U<Z
b0:you	S7cA
b0:{x}	P5bD
b0:à	,o.:
b1:#	WI3X
b1:%	H=.s
b1::	-2Ht
b1:aan	Y3<f
b1:abonnement	EKm3
b1:account	WE:^
b1:agreement	EHh9
b1:al	_F>O
b1:and	<GJe
b1:at	^=3V
b1:baja	Z@<N
b1:bedrag	MhL8
b1:conclu	DLf;
b1:contrario	iML7
b1:da	aHDG
b1:dan	CG;k
b1:dans	:Y?S
b1:de	RE9a
b1:den	AEGg
b1:despué	HCEd
b1:di	eA>E
b1:disdetta	i>?8
b1:duración	CGi7
b1:durata	;@y%
b1:durée	>K?i
b1:délai	>Z>N
b1:en	BX=W
b1:es	>Bj>
b1:est	cA5C
b1:extend	;K@l
b1:for	0D-{
b1:frist	YK3O
b1:für	;COa
b1:garantía	IJCb
b1:give	R9@W
b1:heeft	?U:Y
b1:in	G00h
b1:innerhalb	8R?W
b1:is	HAaG
b1:je	<>aT
b1:jeweil	7GSa
b1:kann	CFLa
b1:kündigungsfrist	CFGc
b1:la	=9YU
b1:le	f[T2
b1:les	:LIc
b1:less	fLK;
b1:lo	hFI9
b1:los	@e9C
b1:länger	:BFh
b1:mail	S@IV
b1:moin	4=8s
b1:momento	;KJe
b1:more	DGFf
b1:más	=?:s
b1:of	>L?g
b1:om	A[8R
b1:op	OIg8
b1:opzeggen	aB@H
b1:party	aMMA
b1:pay	LCJa
b1:payable	IoE1
b1:per	J9;g
b1:più	@92t
b1:plazo	.Ml:
b1:plus	I58g
b1:por	<IYT
b1:preaviso	iDF:
b1:preavviso	YC9Q
b1:préavi	[?6N
b1:périod	9IN^
b1:que	[>6V
b1:reconduit	DL@d
b1:renew	6J:w
b1:repart	AK9l
b1:report	E?Le
b1:rinnova	BN?d
b1:se	@7;n
b1:sich	4H9t
b1:sie	a8CG
b1:sont	C@Aj
b1:telken	BK>f
b1:ten	T@EU
b1:term	<ga1
b1:termijn	a?TE
b1:termine	4M:_
b1:the	K=1j
b1:u	Hf0E
b1:um	6I>l
b1:up	95Sd
b1:vale	?COV
b1:verlengd	8L^N
b1:verlängerung	BKIc
b1:wieder	:FDk
b1:wij	ADJe
b1:wir	[36V
b1:wird	L6Z]
b1:writ	I?Mf
b1:ya	=H?h
b1:{x}	NBj9
b1:¤	FP0a
b1:à	b?<H
b2:#	3a"c
b2:%	EYb9
b2::	?"Mk
b2:;	-AWk
b2:and	4QRV
b2:are	GT8[
b2:au	NW8Q
b2:be	:PCa
b2:by	FAIa
b2:cliente	KJFa
b2:da	C?Am
b2:danach	BMGb
b2:dat	D?Ch
b2:de	L>PX
b2:del	a>]A
b2:di	ZK4R
b2:disdetta	mKG2
b2:door	<K>h
b2:du	9<Bn
b2:e	Cc6J
b2:een	c5GL
b2:eine	TU]>
b2:either	aMMA
b2:en	8e-S
b2:er	B<XV
b2:es	IGCb
b2:est	43eN
b2:for	5;-~
b2:in	704~
b2:is	9OMW
b2:ist	Kda6
b2:it	UD:[
b2:je	Se9A
b2:krijgt	<<Gj
b2:kunt	HCMc
b2:le	*ZUW
b2:may	BMNa
b2:moment	@ML]
b2:more	a=GL
b2:no	T>8U
b2:non	EW5[
b2:notice	mJ>7
b2:of	_8QS
b2:on	<E:q
b2:op	8G2q
b2:per	bFX:
b2:period	AMAd
b2:please	VeK8
b2:por	N>-c
b2:que	d=<E
b2:renew	ANHd
b2:se	-QWR
b2:sera	@BAh
b2:si	.7W]
b2:sich	7K?l
b2:sie	GB9g
b2:te	KS=T
b2:tell	EGLc
b2:term	>?Nc
b2:the	cAP=
b2:to	?U6a
b2:u	OHaE
b2:una	[2aE
b2:und	b[::
b2:unles	iKL7
b2:uns	hAH>
b2:va	NK7]
b2:vanno	H?If
b2:vengono	GABg
b2:verlängert	;KAk
b2:von	D?Kh
b2:voor	aC[?
b2:vous	:d.J
b2:we	Y@FL
b2:wij	A;Ih
b2:wir	@A]R
b2:wordt	JKk4
b2:y	?X9T
b2:you	M0aZ
b2:your	]0BT
b2:{x}	KU*a
b2:¤	?V2^
b2:à	@9N]
b2:è	1:Bs
b:#	;X^F
b:%	4RKS
b:;	?MFa
b:a	UaK@
b:aan	PY7O
b:aangegaan	GLi7
b:ab	1Z<]
b:ablauf	9IJi
b:abo	X@VH
b:about	G45q
b:account	VT6P
b:afbetalingsplan	@DCi
b:after	4P?c
b:again	J9Bn
b:agreement	ECk=
b:al	7;)|
b:algemene	F<]O
b:alla	488}
b:alle	N;-m
b:almeno	a?:M
b:alor	>2dE
b:als	Y04]
b:altri	;U+d
b:ander	RD?W
b:annuo	II5k
b:année	]WJ@
b:another	<I1q
b:answer	LCMa
b:ante	307}
b:antelación	fB3@
b:any	SG@V
b:apply	8JIj
b:aprè	9G6h
b:are	+R,m
b:arrendamiento	FKd@
b:as	cIBD
b:ascensor	IC?f
b:así	3E:r
b:at	f//N
b:au	VQ@O
b:auch	MgW5
b:auf	JDaI
b:aus	8WYI
b:automatico	^I=M
b:automatisch	NK:b
b:automáticamente	MK5g
b:aux	HB4l
b:avant	0?:t
b:avanti	ZG>V
b:avez	8NZL
b:avis	j4:=
b:aviso	i7<?
b:avviene	>W=W
b:avviso	6BFn
b:back	7;?v
b:bailleur	<HCh
b:baja	]82J
b:bank	CECf
b:be	3IPa
b:been	?C/x
b:before	>LJb
b:bei	P/1i
b:betaal	NfN:
b:betal	LcM?
b:betrag	BlI6
b:beträgt	ADf?
b:bewaar	=C8q
b:bezwaar	M7Mj
b:bij	P@PW
b:bill	>aFG
b:binnen	.b/T
b:bis	=;;s
b:bitte	LQ;U
b:bleibt	@F;k
b:blijft	:<5s
b:blijven	B?;o
b:bond	F<Gb
b:brauchen	eC@>
b:brief	k@B;
b:c	>JFg
b:cada	9?@n
b:can	F>TU
b:carencia	CC3n
b:carri	EMDd
b:carry	@MKd
b:carta	eID?
b:carte	?4@r
b:cas	<6Dq
b:caso	a69V
b:ce	VC9Y
b:certificat	HI>g
b:change	=HHh
b:chaque	aT3M
b:charg	E7Bo
b:check	DBAl
b:chi	gT+@
b:ci	S]+H
b:claim	HEHe
b:client	YR7Q
b:cliente	A?3j
b:cobertura	@>8r
b:come	9;V]
b:como	7:ZY
b:complaint	J?Kf
b:compte	T=CZ
b:comptez	E=@k
b:comunica	mK?7
b:con	k8K?
b:conclu	AJh9
b:condition	YVR@
b:condizioni	VUZ@
b:congé	l?7;
b:conservé	DEBd
b:continu	aK<K
b:contrario	pJK1
b:contrat	D<aL
b:contrato	49Z[
b:contratto	2AcP
b:courrier	NF?W
b:cuando	=HHf
b:cuenta	=8?l
b:d	BR5b
b:da	IL1c
b:daarna	CT+a
b:dal	:;Va
b:dan	ND8_
b:danach	-9Sa
b:dann	HX4U
b:dans	BT6Y
b:dat	aS+J
b:daten	C=Hh
b:dato	K>Ke
b:de	;RPV
b:debe	fXA7
b:deberá	N>Ja
b:del	O,V]
b:della	F>?k
b:delle	jCU7
b:dem	Z7ZK
b:demande	UC<S
b:demeure	CiF9
b:dentro	5V3X
b:denuncia	O3?o
b:deposit	H>Hd
b:deposito	HF?d
b:depui	L83q
b:der	@@Mb
b:derzeit	FEAd
b:des	94=r
b:descuento	Cc8K
b:desde	?DDf
b:desistir	HLCa
b:despué	6@<q
b:deuda	L??g
b:deux	U59h
b:deze	??XV
b:dice	aG8O
b:die	>>T^
b:disdetta	m9H9
b:disdetto	aNEH
b:dispone	Fm?4
b:disposez	EaBF
b:dit	@E?e
b:doce	MIe:
b:doen	EE;f
b:doet	kDB7
b:doit	a3Ed
b:donné	gA=D
b:door	4B4v
b:dopo	3.Wa
b:dos	J=?k
b:droit	>@cJ
b:dura	::bF
b:duración	:@s0
b:durante	<>3w
b:durata	08r5
b:durch	=;Im
b:durée	28s6
b:duurt	;Aj9
b:défaut	PcF>
b:déjà	ECFe
b:délai	ZQ*Q
b:dénonciation	aGGF
b:día	9EFl
b:each	@JPa
b:een	c=<R
b:eerste	M=[J
b:ein	7^7X
b:eine	KgW9
b:einer	W?CS
b:einhaltung	gHK9
b:einwendungen	L8Lh
b:either	dKK<
b:elke	W:7[
b:elle	];JL
b:en	HZ/[
b:end	TI=U
b:ends	MJ=a
b:ensuite	SA.c
b:entenderá	?MEf
b:entro	3_.T
b:equipo	F9T^
b:er	Y9FV
b:es	a=a:
b:escrito	_I@C
b:ese	?H>k
b:essere	<<Fk
b:est	H,XZ
b:esta	G1Sc
b:et	QH;Y
b:etwa	>IEi
b:eur	JaCG
b:euro	7MNV
b:every	<B5q
b:extend	UH=U
b:factura	8VIQ
b:facture	DcDA
b:fall	r485
b:fare	?]CI
b:faut	gA:<
b:fermo	GG?h
b:fin	aH@E
b:fino	7<8q
b:for	>:Rc
b:frai	>aIQ
b:free	7JFk
b:frist	XK1P
b:from	a@<G
b:further	N^2L
b:für	F>RX
b:gaat	>DOZ
b:garanti	J;Ak
b:garantie	H?7q
b:garantía	FA:m
b:geef	;AIi
b:gegen	G8Jm
b:geht	hF=?
b:get	;BEl
b:gilt	T7]E
b:give	Z6=P
b:go	MKCa
b:graag	PT;R
b:grati	HJHa
b:ha	2=^S
b:haben	:5Kh
b:hace	7.:|
b:had	Z8=P
b:has	]9@V
b:hasta	2B@w
b:hat	X>a=
b:have	XH3X
b:hear	aDEC
b:hebben	7>]M
b:heeft	FaY<
b:hiermit	Ci[2
b:hire	;HbH
b:home	>F@j
b:huur	7FP_
b:huurder	H>@h
b:höchsten	>EBk
b:i	FF?b
b:ihn	aGDC
b:ihnen	-X7^
b:ihr	^<_>
b:ihre	;H6k
b:ik	a?WF
b:im	8a=N
b:inachtnem	dI<A
b:initial	CHf=
b:innerhalb	5]>M
b:innert	Cf>?
b:internet	CaY9
b:into	Y<GV
b:invitiamo	NfK9
b:is	/LP]
b:it's	_<4K
b:jederzeit	3FBp
b:jusqu'au	PA4]
b:jusqu'à	?DLd
b:kan	K=8b
b:kann	R>ET
b:keep	YEa;
b:klachten	I,Eu
b:kommen	[aK<
b:komt	@C=h
b:krijgt	.c6U
b:kunnen	EIEa
b:kunt	6>Bp
b:kwijtscheld	M;Kf
b:können	Q2?a
b:kündigung	NB3]
b:kündigungsfrist	c>4E
b:l'abbonamento	;AaK
b:la	@SH[
b:laat	a8?O
b:landlord	?WKY
b:las	HG(j
b:last	7;^N
b:laufzeit	F3fA
b:law	@@aR
b:le	OV:T
b:least	a>=J
b:leest	9Gp/
b:lei	;?7t
b:les	0P2i
b:less	iAI?
b:lettera	eNA=
b:lettre	YH?M
b:ligne	<ENf
b:like	LDaD
b:livraison	I3Mn
b:lo	X@)W
b:long	cMBD
b:look	JK:h
b:loopt	6BWX
b:looptijd	BGn2
b:los	0X"b
b:länger	V@DT
b:maar	kH^-
b:mail	j63E
b:mancanza	a^C>
b:massimo	C@Ai
b:may	3ADv
b:me	s//7
b:mediante	gLK:
b:meet	=GAk
b:mehr	]?VD
b:meld	FA>f
b:melden	D?Hg
b:member	aIGC
b:meno	cKF?
b:merci	UaF=
b:met	S8CU
b:mezzo	lME5
b:mindesten	G@Cc
b:minimum	6=aJ
b:minsten	Z<7R
b:mismo	P<XN
b:mit	WK%U
b:moet	YV?L
b:moin	Y33Y
b:moment	1GIn
b:momento	/GBr
b:more	U;AZ
b:muss	^:>M
b:must	^O:K
b:más	G34p
b:máximo	@C@g
b:médical	FI?f
b:mínimo	O>^D
b:naar	aW>F
b:nach	#Y2a
b:nada	S:D[
b:ne	W7OS
b:need	_B=I
b:net	Ak2;
b:neue	>GDi
b:new	0<aT
b:next	PF<[
b:nicht	jDAC
b:niet	^O1M
b:no	i:AG
b:noch	S<KX
b:nog	.a*V
b:noleggio	?F^I
b:non	US?L
b:nos	aS;G
b:nosotro	;EOa
b:not	_Z:A
b:notice	n:6;
b:notificación	aJJB
b:nouveau	9G;n
b:nouvell	HLAe
b:nuevo	F=@l
b:numéro	I@[P
b:nur	LFaE
b:obra	@<7n
b:oder	]R?F
b:of	U;^G
b:off	;/^^
b:oggetto	EEo2
b:ogni	;D/w
b:ohne	AY-a
b:oltre	=UBZ
b:om	=P2a
b:on	DHIa
b:once	@6Bq
b:one	UL@Q
b:online	7DHj
b:ons	Y9YE
b:onze	D4WV
b:ook	9;9t
b:op	@=Fg
b:opnieuw	BJ;k
b:oponerse	mML3
b:opzegg	ZK?P
b:opzeggen	k>;<
b:opzegtermijn	R87V
b:otro	a@4O
b:ou	HM7^
b:our	:XKW
b:out	BCAf
b:over	3D3u
b:overeenkomst	7IgC
b:pagamento	Bh?=
b:pagare	JaEA
b:paid	GbBE
b:paiement	?OBV
b:par	jN0C
b:para	n9*F
b:part	[@;O
b:parte	<:[Y
b:parti	eJH>
b:partir	V><Y
b:party	_YK>
b:parviendra	D?Ih
b:pas	T6PR
b:pasado	H@Je
b:passé	Dd:K
b:pay	K@He
b:payable	HsD,
b:payment	AV@O
b:pec	kD:=
b:pendant	<5>q
b:per	]3KQ
b:periode	SI8_
b:periodo	/BO]
b:permanencia	9Cl;
b:período	@LHc
b:petit	RF8c
b:peut	39C{
b:piano	DA=g
b:plan	HC?d
b:plazo	NOn2
b:please	ApB=
b:plus	R/IZ
b:podrá	6:Er
b:poi	C@SZ
b:policy	<BaM
b:por	O7YO
b:possible	;GAk
b:possono	=BKc
b:preaviso	d?B@
b:preavviso	OA4]
b:presente	@K<c
b:prezzo	<GM^
b:prima	??Na
b:primero	HBAf
b:prorroga	UH6Y
b:préavi	q5#>
b:prévenir	5GDm
b:prórroga	fFIA
b:próximo	Ze=<
b:pued	7BAn
b:puede	>5?p
b:può	:S9_
b:qualsiasi	9JHg
b:quando	4ABp
b:que	a0OP
b:queda	2;^N
b:qui	a8W?
b:raccomandata	j[D1
b:rate	Y<2]
b:reach	Y^L>
b:rechnung	=eE@
b:recibo	BZ<R
b:reclami	I?Fa
b:recommandé	wIG(
b:recommandée	iIC6
b:reconduction	NA;_
b:reconduit	]G5U
b:recour	F=If
b:remain	?J?m
b:rendez	??Ih
b:renew	VH8]
b:renewal	6GHl
b:renouvelé	RK9Z
b:renovado	ZL>O
b:rent	<Q<e
b:rental	?IId
b:renueva	ZI7R
b:repart	NJ5f
b:report	D>Kf
b:resta	CH=k
b:reste	G?Dg
b:return	L7Fl
b:ricorso	H1Bp
b:rien	@9:n
b:rinnova	QL:[
b:rinnovato	;MEh
b:rinnovo	ME7[
b:rinuncia	gLF;
b:roll	TG-c
b:règlement	M^[8
b:réception	fHJ<
b:réclamation	I>Eh
b:résiliation	oDB1
b:s	]@9Q
b:sagt	eLJ<
b:salvo	uDD.
b:same	jLD8
b:sans	6M=e
b:sarà	J5Dk
b:sauf	o@?9
b:scadenza	PG=a
b:schriftelijk	m5D@
b:seit	FAAj
b:selbst	7JVW
b:senza	GG9f
b:sera	C40s
b:serve	bNH@
b:service	DFBg
b:servicio	_6BR
b:setzt	QK?Z
b:shall	>KEf
b:should	D9Hn
b:si	b9BP
b:sich	P83j
b:sie	aM'O
b:sigue	_H3N
b:sin	?8Bl
b:sind	0GRa
b:siniestro	C89l
b:so	a9>K
b:sofern	bLI?
b:sola	D=Ej
b:solito	JBFc
b:solo	fB@@
b:son	a3;K
b:sono	8TbA
b:sont	2Z9U
b:sous	:V;Y
b:souscrit	JMa@
b:spese	?^CM
b:stand	F=@h
b:stilzwijgend	YH-Z
b:stoppen	aEY9
b:su	G6M^
b:subject	D?7j
b:successive	;K8n
b:suo	BC8m
b:sur	M1Aa
b:suspension	CICd
b:take	=+Ow
b:tard	Z?BN
b:tegenbericht	ZJ?P
b:telken	[A(Z
b:tell	L7Gb
b:ten	PQ?T
b:tenzij	m?B:
b:term	-Mp8
b:termijn	b?QE
b:terminat	dMM=
b:termine	SZ0K
b:terug	M5Ll
b:than	L<;e
b:thank	LL@b
b:that	*_CW
b:the	X=MP
b:then	QE/c
b:they	;B?o
b:this	D;Eg
b:ti	@F=j
b:tiene	1H8k
b:time	M]=L
b:toch	M<Ad
b:tot	G77k
b:tous	K?Dh
b:tout	34>x
b:toute	a;AN
b:trascorsi	D3@q
b:tu	a@g5
b:tutto	<5Ra
b:twelve	@IYN
b:tácitamente	AL7n
b:término	GIc@
b:uiterlijk	aC=N
b:um	TU:S
b:un	_S@E
b:una	]%KS
b:unas	GFEa
b:und	_E+S
b:under	=ELa
b:une	Z5UP
b:unit	@GOX
b:unles	~M?"
b:unpaid	Ia=L
b:uns	q3:=
b:unter	gFK:
b:until	QH?Y
b:upon	KG>_
b:us	];5U
b:usted	PV6O
b:uw	16Jg
b:va	YC-a
b:vale	1)aQ
b:vanaf	QE:Y
b:vanno	C=>o
b:vanzelf	CBbB
b:vast	?DaD
b:vencimiento	>g>D
b:vengono	GABg
b:verhuurder	5HCk
b:verlengd	aFU?
b:verlängert	UG9a
b:verlängerung	0GCs
b:vertrag	P>WM
b:vez	A9Dp
b:via	==WS
b:vigencia	SBg8
b:vigente	<D9n
b:vincolo	>EZL
b:volta	=G8q
b:vom	9<Jh
b:voor	F6WS
b:voortgezet	OK9_
b:vos	;7Jk
b:votre	^0g7
b:vuole	mD<4
b:wait	HH:j
b:was	?8TV
b:we	Y-,_
b:we'll	8]PL
b:weer	N@1k
b:weitere	;HCj
b:wel	aEFD
b:wenn	eSB>
b:wer	L=:]
b:werden	E@Dg
b:which	4FTa
b:who	RG>[
b:wie	JQ2^
b:wieder	E?:h
b:wil	aY?B
b:will	;F8n
b:wir	:a>W
b:wird	RcP;
b:wish	bLJ?
b:with	5>Qh
b:within	:V<Z
b:worden	>B;m
b:would	[K@N
b:writ	v>H0
b:written	jJJ8
b:wurde	5EbH
b:ya	GG;g
b:year	cDAE
b:you're	>DbD
b:your	F;jC
b:zahlung	@ZHL
b:zeggen	GB;a
b:zij	9K=k
b:zijn	Sc?A
b:zit	AF=l
b:zonder	OF<^
b:zu	86;s
b:zum	a=;I
b:{x}	V=C]
b:¤	9^DP
b:à	^g.B
b:è	:HPa
b:écrit	X<ES
b:été	@<aJ
b:être	J8Fk
bb:# #	?7YU
bb:# %	:RMP
bb:# and	@;YP
bb:# de	EAe?
bb:# die	AJh:
bb:# if	NeL=
bb:# per	FW?W
bb:# {x}	I79o
bb:# ¤	;]@P
bb:. #	7QUT
bb:: #	[/ZJ
bb:: {x}	2;1|
bb:a further	0a3X
bb:a los	='<~
bb:a mezzo	lME5
bb:a été	AEbE
bb:after that	;JLh
bb:al {x}	>J9j
bb:and renew	UJ>W
bb:and you	=IHh
bb:art .	N6PY
bb:at least	a>=J
bb:automática por	AMEc
bb:automáticamente por	EL6l
bb:avec un	;^[E
bb:avis de	c9=B
bb:aviso de	W>@R
bb:bail est	XNY?
bb:be return	L@Lc
bb:bedrag binnen	MhL8
bb:bei uns	eBF@
bb:bij de	L9Gi
bb:bis {x}	UF7[
bb:cas de	@CGf
bb:caso di	EDCb
bb:con preavviso	KG9^
bb:con raccomandata	aaM6
bb:con una	iCa/
bb:conclu pour	CKg:
bb:condition de	]]D<
bb:congé donné	dKD>
bb:contract ends	EMDc
bb:contrario con	iML7
bb:contratto si	HL9d
bb:dans les	=Z>T
bb:de baja	a?9K
bb:de eerste	@>[K
bb:de factuur	M3Kn
bb:de la	9QcC
bb:de las	aLEI
bb:de los	@T?S
bb:de moin	@G@f
bb:de no	faI2
bb:de nous	YaH9
bb:de overeenkomst	=KdD
bb:de régler	NaN?
bb:de votre	BZ>U
bb:del {x}	DH7l
bb:dentro de	:X6T
bb:despué de	CCBh
bb:di disdetta	iGG5
bb:donné par	eJG<
bb:duración de	FJh8
bb:durata :	@Dj5
bb:durata di	BGo2
bb:délai de	aP/K
bb:een termijn	iA=E
bb:einhaltung einer	cLL=
bb:el plazo	?a3P
bb:el servicio	a7EX
bb:el {x}	31Tb
bb:en cas	EAGf
bb:en demeure	IhJ:
bb:en el	DS:W
bb:en la	RB?T
bb:en los	=gC>
bb:en un	=6=p
bb:en wordt	PM<[
bb:ends on	BLCf
bb:er nicht	e?IG
bb:er verlängert	DMEa
bb:es de	=CVV
bb:es por	HLg:
bb:est de	]@5J
bb:euro #	HI7a
bb:extend by	=KAj
bb:for a	8DbJ
bb:for another	EK6h
bb:for successive	<L;m
bb:for the	3A?t
bb:for up	KHDc
bb:for {x}	bIFB
bb:frist von	ZN:K
bb:from you	jFI7
bb:garantía de	KJ@c
bb:give you	.8Ay
bb:ha durata	GLd=
bb:haben sie	C:El
bb:het binnen	@PCX
bb:if you	9.^_
bb:il contratto	:E_N
bb:il {x}	E;d@
bb:in caso	EECa
bb:in writ	n>I8
bb:inachtnem van	dI<A
bb:innerhalb von	:Y?P
bb:is extend	=KBi
bb:is more	KCJa
bb:it is	@UBX
bb:it will	DMGc
bb:it's been	FF<h
bb:jederzeit mit	*GBv
bb:jeweil um	RL>[
bb:jusqu'au {x}	PC5a
bb:krijgt u	B6Fp
bb:kunt u	@BHk
bb:können sie	ECKd
bb:la cobertura	DEBh
bb:la prórroga	nLK2
bb:laat het	]:FM
bb:las obra	EC9i
bb:las part	kMI4
bb:laufzeit bis	^D8S
bb:le bail	9LS_
bb:le délai	RG9Y
bb:le préavi	gH><
bb:le {x}	W1^H
bb:less than	iKJ9
bb:lettre recommandée	gJC8
bb:lo contrario	eNN:
bb:los primero	HBAf
bb:länger als	:BFh
bb:mehr als	:DIk
bb:membership runs	HNFa
bb:merci de	VbI;
bb:met inachtnem	dI<A
bb:moin de	7?;o
bb:momento con	?JKb
bb:more than	@@Bn
bb:must be	@7Gr
bb:must give	@IHc
bb:más de	=>:r
bb:nicht mehr	cK[7
bb:nicht mit	lMJ3
bb:not less	hKJ:
bb:o pec	jIK5
bb:of your	7JNd
bb:om de	A?8i
bb:on the	JM<f
bb:on {x}	3CXW
bb:op de	SD1d
bb:op met	OH?W
bb:op {x}	;:Oc
bb:paid within	MfN9
bb:par lettre	eLH8
bb:par écrit	_=GL
bb:party give	aMMA
bb:pay within	LCJa
bb:payable within	LjI6
bb:per altri	3@.x
bb:per {x}	JH<b
bb:period of	2OUT
bb:periodo de	AH5n
bb:più di	@92t
bb:plazo de	AS(a
bb:please pay	MbL>
bb:plus de	?5:s
bb:por otro	CH>f
bb:preaviso de	eFJ:
bb:preavviso di	XE:Q
bb:prorroga por	NJ;]
bb:préavi :	kF>5
bb:préavi d	>LJe
bb:préavi de	YE?M
bb:préavi est	XG=N
bb:può essere	C?Hj
bb:que no	[A@S
bb:raccomandata o	eKK:
bb:reconduit pour	ML@]
bb:rendez vous	FFJa
bb:renew for	MI6f
bb:renew unles	gLM9
bb:renovado por	?NDf
bb:repart pour	AK9l
bb:rinnova di	OM@Z
bb:runs until	@MCh
bb:salvo disdetta	aON?
bb:se ha	<E5p
bb:se non	V=AV
bb:se prorroga	QH5]
bb:se renueva	TJ8X
bb:sera reconduit	DLEb
bb:setzt sich	AL@h
bb:si rinnova	JL9b
bb:sich um	KI8d
bb:sie können	Y=KR
bb:sont conservé	HHHa
bb:stilzwijgend verlengd	DK:e
bb:successive period	@L=h
bb:suspension possible	ELFa
bb:telken met	OF:]
bb:tell us	@7Im
bb:term :	CjJ7
bb:term of	@Al7
bb:termijn van	c@6L
bb:termine di	MO4X
bb:the contract	ENJa
bb:the last	@B9q
bb:the renewal	7LJj
bb:to be	7UDY
bb:to us	bELB
bb:to you	8R?^
bb:tous les	K?Dh
bb:tout moment	:JJd
bb:tácitamente por	AL7n
bb:u kunt	AFFb
bb:um jeweil	>J?g
bb:um {x}	cMK;
bb:un plazo	MS4V
bb:una antelación	oIB2
bb:una vez	DDFg
bb:und ist	S]@E
bb:und verlängert	?MDe
bb:unles either	aMMA
bb:unles you	mLL2
bb:unpaid for	MKCa
bb:unter einhaltung	gHK9
bb:until {x}	TK?V
bb:up to	:T=[
bb:van de	<7,t
bb:van een	aLI@
bb:verlengd met	3MaM
bb:verlängert sich	IH8h
bb:verlängerung kann	9MMf
bb:verlängerung um	?KHe
bb:vous avez	@S?W
bb:vous disposez	EaBF
bb:vous parviendra	D?Ih
bb:we may	AILb
bb:we need	rJL.
bb:we will	:NLf
bb:wenn er	Z?JQ
bb:wieder für	:FDk
bb:wordt stilzwijgend	IL:a
bb:writ within	D=Mj
bb:y a	@B6n
bb:y se	MA=_
bb:you about	>KFg
bb:you can	;JFh
bb:you give	bLM@
bb:you have	JR5[
bb:you may	@MNb
bb:your account	OP;V
bb:zahlbar innert	MaL?
bb:{x} ;	QD9W
bb:{x} and	@FHd
bb:{x} con	A:k<
bb:{x} danach	>K>i
bb:{x} de	2JHp
bb:{x} e	LF-h
bb:{x} en	S@-a
bb:{x} et	WE0]
bb:{x} kündigungsfrist	aJ=G
bb:{x} pour	B[a9
bb:{x} salvo	jMK7
bb:{x} se	YM[=
bb:{x} und	SI;Y
bb:{x} unles	rKJ-
bb:{x} y	1@8w
bb:¤ #	KY?P
bb:à la	F<Ee
bb:à tout	@KK^
bb:è di	HIe>
f:!	bBUA
f:%	R:E]
f:.	FDLb
f:?	.;Z^
f:a	:mPB
f:aan	Q_3K
f:ab	<SRW
f:abbuchung	<@e@
f:aber	Y;@P
f:ablauf	4=aM
f:abonnement	886o
f:account	3W]M
f:after	?[PL
f:again	Pd[5
f:agreement	dFAD
f:ahí	>Y[C
f:al	<^SK
f:all	a]E@
f:alleen	WA?T
f:almeno	DICc
f:also	9ALb
f:altri	WC>[
f:am	aEAI
f:an	O.,m
f:anche	>3)}
f:anno	LBGa
f:annual	7O>d
f:annuelle	^GR?
f:année	P>NU
f:another	?BeA
f:ante	9FT[
f:anticipación	F=Ra
f:any	>[:T
f:app	f7<K
f:are	>LN[
f:arrêter	@Be>
f:as	6Vk7
f:assuranc	HaHD
f:assureur	A>?j
f:atención	F>Cj
f:atentamente	>B3p
f:au	DIBa
f:aussi	BBHd
f:avant	S6aF
f:avec	9=Lg
f:avez	6:ZT
f:away	KF?h
f:año	@H:l
f:b	YL9S
f:back	KE<a
f:baja	R@TO
f:balance	U??]
f:bank	LP>Z
f:be	?dHL
f:before	:>UV
f:beginnt	BB>g
f:bei	Ka;O
f:bescheid	=E7m
f:betaalt	AiU8
f:betal	97?t
f:bien	I=8c
f:bij	D1"}
f:binnen	S;VP
f:bis	HQ8_
f:bitte	BQ+b
f:bleibt	ZS6O
f:blijft	KU:Y
f:bonne	N=9_
f:buon	EF:i
f:but	@TDV
f:by	:47z
f:c'est	DVb;
f:cada	W1ZP
f:call	e9>@
f:cambia	AHh9
f:can	7aMJ
f:can't	@XFT
f:canone	ZA9Y
f:card	E+Mw
f:casa	]?5J
f:ce	TaT<
f:cette	>GPa
f:change	ALFe
f:charg	@@ZV
f:chat	i?D;
f:chi	1;Hh
f:chiuso	DIFc
f:ci	C36u
f:claim	DS:V
f:client	=a9P
f:cliente	P6Oa
f:clos	NG=a
f:cláusula	I<Fd
f:code	YhB8
f:come	?:XW
f:compagnia	QW?T
f:comunidad	HB=i
f:con	<TSQ
f:conforme	CE?i
f:consommation	JIDb
f:consumer	?H[N
f:continue	TF@X
f:contract	@DZL
f:contrato	>CKa
f:contratto	=N_M
f:copie	V;Da
f:cordiali	:;aU
f:cour	aP?J
f:cover	GaDD
f:cualquier	RD@U
f:cuenta	9S3a
f:cuota	a8=N
f:cure	ZI8a
f:customer	J[>U
f:d	3SKW
f:d'hiver	6AHn
f:daarna	YYd2
f:dag	=Q8g
f:dalla	Z[]8
f:dalle	PC>b
f:dann	LR7Y
f:dans	:XaA
f:dass	@IDg
f:date	HD<e
f:debit	NlL<
f:del	;6Ta
f:della	28bM
f:den	XF0X
f:derecho	G;Fg
f:des	>WGV
f:despué	Ea_>
f:deuda	PfE8
f:deux	@CTa
f:deze	-MLf
f:diciembre	P2La
f:die	K_2R
f:dies	CcJA
f:direct	NlL<
f:diritto	AR8c
f:disdetta	E@bD
f:do	:ae8
f:don't	^5RD
f:donné	]<UL
f:dopo	^Q4L
f:dos	];a;
f:dossier	a;Na
f:drop	?UA]
f:due	CiIP
f:durante	8F[W
f:durch	<[=P
f:durée	M5M_
f:dès	>ASd
f:défaut	XmI/
f:délai	GS=V
f:día	R6bC
f:e	IkL>
f:een	OU;R
f:ein	Uc6B
f:einde	9JKb
f:eine	:P:c
f:einen	PI>^
f:elle	?TXM
f:ende	E8dG
f:ensuite	A^f2
f:er	RGh>
f:es	]X?E
f:escrita	FFBb
f:escrito	B;i>
f:ese	D[e6
f:essere	>AGl
f:est	aWM<
f:esta	a_T4
f:está	@q=1
f:eur	0j[8
f:euro	P_T=
f:even	@Z7S
f:expir	KJaA
f:factuur	8>[Z
f:faire	B@Ic
f:fee	?UBW
f:fees	:XRW
f:fermé	QB=a
f:fianza	GC>c
f:fin	P5ZL
f:finish	P;4h
f:fino	];MM
f:firma	Q;UU
f:first	:>aN
f:fixed	LW7Y
f:foto	E=Hg
f:frai	/f5Q
f:free	B@;i
f:freundliche	[I@L
f:freundlichen	AFGf
f:from	H8aN
f:gaat	eTU;
f:garanti	BJDa
f:garantie	XX=H
f:geen	Y/.n
f:gegen	C_:L
f:geht	Ba8P
f:gekündigt	<9WW
f:geld	?@8l
f:geldig	PH7b
f:genügt	aGa8
f:gesloten	F<>p
f:gilt	]M[>
f:gli	C]=R
f:goes	IF7m
f:grati	:R0_
f:groet	c6>D
f:grüßen	AFGf
f:h	4MGg
f:ha	<0Ar
f:haben	60X]
f:hacerlo	?KUS
f:hai	<CcF
f:has	GE-l
f:hasta	8PXZ
f:hat	7[<Z
f:have	H0UX
f:hay	T>HW
f:hebben	AH9d
f:heeft	WS2a
f:het	"Q]a
f:hoeft	[<OJ
f:huurder	<KW^
f:if	Ca6W
f:ihnen	@6Gg
f:ihr	_J6M
f:ihre	P?aH
f:il	KCi?
f:importo	F7Ed
f:instalment	E][>
f:insurance	I>@d
f:invoice	L/Ds
f:it	=Uk<
f:iva	O94l
f:jahr	Ve?<
f:jeweil	TCb>
f:junta	B<XS
f:jusqu'au	f.QB
f:kan	@DHd
f:kann	=4=t
f:kantoor	F>@l
f:karte	O?6f
f:keep	<LVR
f:keer	8@Bk
f:keine	7<Y^
f:klachten	;<Ua
f:know	>ZZE
f:kosten	EX_>
f:kostet	8BFi
f:krijgt	:C5m
f:kunt	?=ZT
f:können	]XR=
f:kündigen	>?Of
f:kündigung	c?GD
f:kündigungsfrist	4Eg=
f:l	GZ:S
f:l'avance	KZ_;
f:la	Fa?U
f:laatste	6Di<
f:las	4TM[
f:lassen	MHEa
f:last	R=6e
f:late	HJ@f
f:le	=JWS
f:leave	;FYP
f:left	@OVZ
f:lei	?<bG
f:les	2[6a
f:lettre	OLa@
f:ley	<V2d
f:lieu	C>Ec
f:lo	I_?M
f:loopt	8ah6
f:los	N@]L
f:ltd	ABIe
f:m	L3P^
f:ma	_S5V
f:maar	DC<j
f:mail	_7QD
f:manutenzione	[@;U
f:may	aU?I
f:me	b@DG
f:melden	<aJM
f:merci	>I1k
f:met	@aVI
f:mijn	PBBa
f:mindestlaufzeit	@Jf>
f:mit	4MYU
f:moet	DV=Z
f:moin	ECaK
f:mois	U<PV
f:moment	U9KW
f:monitor	aJCD
f:month	@UKV
f:mora	JfF:
f:multa	O_<D
f:must	I]^<
f:más	U]W;
f:même	[>UM
f:n'avez	CKaD
f:nach	@R=Y
f:nada	R<YH
f:name	:PD_
f:ne	Mia-
f:need	A>;p
f:nel	DA8l
f:new	I@OX
f:nicht	V?QP
f:noch	?X8S
f:nodig	JI?c
f:nog	fH[5
f:noi	DQ@^
f:non	8VQO
f:noth	I7Nc
f:nous	GHbG
f:nouveau	6=[T
f:novedad	HF>g
f:nuevo	GH?d
f:number	9IRT
f:nuovo	G<;h
f:o	0^EX
f:oder	?da6
f:of	K1Q]
f:oficina	>EWR
f:ogni	IEEa
f:om	aX>=
f:on	JRf:
f:one	^<f6
f:onze	VV6N
f:ook	Va.M
f:op	3BaW
f:open	<4YV
f:opzeggen	Y>b>
f:opzegtermijn	RKh7
f:or	[T9I
f:ore	?IHc
f:otherwise	aK];
f:otra	C4aS
f:otro	X6VM
f:ou	?Y._
f:our	IX6V
f:out	U@[G
f:over	6KQZ
f:overeenkomst	L?P^
f:owner	7QJ_
f:paga	@[5R
f:pagamento	a];A
f:pago	?P7a
f:paid	I19v
f:para	NB7b
f:park	AO=a
f:part	W/TQ
f:partir	92Oe
f:pas	K^Y<
f:pass	@=Be
f:passé	ON:Y
f:pay	;;Lf
f:payment	^G>O
f:pec	Cag5
f:per	6@T^
f:period	=>aN
f:periodo	99k:
f:período	LLc>
f:peut	8HJe
f:più	*b=Q
f:place	?a<P
f:plan	=?Kc
f:plazo	K^7P
f:please	?DaL
f:poi	B_;M
f:policy	I^@J
f:polizza	BO;a
f:por	D8VX
f:possible	A@=j
f:pouvez	ICGa
f:precio	7>Ao
f:presente	-YPQ
f:prezzo	Q<DZ
f:prij	;G]J
f:prima	7NFa
f:prix	^C];
f:prorroga	C=aI
f:prueba	P@7f
f:próxima	^>=N
f:puede	;5Oc
f:put	;GBk
f:può	RK>Y
f:qr	;a9R
f:quand	>B?l
f:quando	UDa=
f:que	FCj?
f:queda	GY9T
f:quedamo	dKL=
f:questo	^Rb7
f:qui	7>Ii
f:r	EX@R
f:rata	>5Di
f:recesso	I?Dc
f:rechnung	GJ>a
f:reclami	?HQ[
f:reconduit	RCd;
f:refundable	@ESY
f:remain	QcS:
f:remise	P>EZ
f:renew	=B;j
f:renewal	aQ?L
f:rental	E@Aj
f:reply	:CRU
f:resta	=>>q
f:reste	IAbC
f:revisión	Y;EO
f:ricevimento	5HU^
f:ricorso	Eg]4
f:rien	?HbG
f:rinnovo	aIh.
f:rispondiamo	@LVT
f:roll	GGj7
f:rule	bAS=
f:résiliation	T9_H
f:s	WD8a
f:saludo	@GGe
f:saluti	Y2UJ
f:same	JDo2
f:sans	IP.^
f:scadenza	;9RT
f:schriftelijk	7=^Q
f:sconto	7>8s
f:se	2gKL
f:seguro	F=1p
f:sein	;=<q
f:senza	@V?X
f:service	WcV8
f:servicio	XaW:
f:si	4KTW
f:sie	*QFa
f:sigue	a?ER
f:sin	FB6l
f:sind	XKd8
f:sinistro	KK:e
f:sinon	^V@A
f:so	9.Ao
f:son	AFbD
f:sono	]X<B
f:sont	cSHA
f:sous	<BVY
f:spese	FsE-
f:sportello	D?WR
f:spätesten	<NQS
f:staat	PW8Q
f:stilzwijgend	LCb@
f:stop	<[BQ
f:sua	D9Cm
f:successivo	KaDD
f:sul	FE6m
f:suo	L==l
f:sus	W<:P
f:suspendue	CbBF
f:t	9AWT
f:tacite	aMY8
f:tacitement	SIa:
f:take	KN9Z
f:tale	NhL8
f:tard	7EZP
f:tarjeta	HDaE
f:te	WI:Z
f:team	BW<^
f:tell	ECf@
f:tempo	<AAi
f:ten	C>TW
f:tenzij	AHcA
f:term	HAaE
f:terme	F;TR
f:termine	=aRD
f:tevoren	;FL^
f:textform	8C^Z
f:than	=[ER
f:thank	LH>^
f:the	IaZ?
f:then	=]c7
f:there	AD9q
f:thing	HDIb
f:ti	1X0a
f:tiene	F4Hd
f:tient	J?Gf
f:time	5PVR
f:to	;HQa
f:tomador	H@L[
f:toute	AP<a
f:tutti	?DHb
f:u	PJ=]
f:uhr	a36]
f:uit	SeE;
f:uiterlijk	0?Qc
f:um	]Dh6
f:una	?7XY
f:und	4M1m
f:une	B@Gd
f:unit	BA9n
f:unles	IIj7
f:unpaid	JeE=
f:uns	W;QP
f:up	BOaE
f:us	F<hB
f:uur	Ba=K
f:va	[T=K
f:van	G?SW
f:vanaf	;M8n
f:vanno	8EQa
f:vencimiento	K8ZO
f:vengono	X@EP
f:verlengd	9DPb
f:vertrag	WaR;
f:vez	I8Ci
f:vi	IR@a
f:via	4<-z
f:viene	7G?p
f:vol	A=P^
f:volta	LcI>
f:vom	C^@N
f:von	?K_H
f:voor	MLeA
f:voorwaarden	>9N^
f:vor	V=MQ
f:vorher	>aJE
f:vos	QRe4
f:votre	]=9Z
f:vous	;Y[I
f:vriendelijke	@DGd
f:we	?QXM
f:we'll	V>UL
f:we've	[Di4
f:weer	YV?L
f:weiter	aBa;
f:wenn	>?XW
f:werden	P5N]
f:weten	@:WS
f:which	?WVK
f:who	DS;a
f:wie	Y[:R
f:wieder	fFD<
f:wij	jVB<
f:will	;jFL
f:with	ML*d
f:within	D8Mc
f:without	FcG@
f:worden	DF6g
f:wordt	4[QX
f:would	GO9a
f:wurde	F;Hk
f:y	5ag8
f:ya	9>Kk
f:year	ADcB
f:you	DJeD
f:you're	cIZ9
f:ze	D<]L
f:zelf	9L?e
f:zijn	L4RW
f:zit	aDc9
f:zugang	U8Ha
f:{x}	LBbI
f:ça	LUa@
f:è	YSU?
f:été	DE@c
f:être	>@Fi
f:über	;RJW
ff:! !	^:DQ
ff:# %	R:E]
ff:# .	:XKS
ff:# a	>F]L
ff:# eur	0e[<
ff:# euro	LaKD
ff:# h	4N7k
ff:# il	aL?L
ff:# incassokosten	LaMA
ff:# uhr	a?6S
ff:# y	?He?
ff:# {x}	_<1P
ff:# ¤	UR@Q
ff:% p	86XN
ff:: .	5H8m
ff:: il	d99K
ff:: le	C5Qh
ff:: {x}	JEt.
ff:; in	H?WY
ff:; la	PS=V
ff:a #	2YHT
ff:a .	82XO
ff:a las	6d8I
ff:a los	::dD
ff:a partir	D:UV
ff:a su	QT6U
ff:a {x}	=]5V
ff:ab {x}	8=ZV
ff:after that	OaT>
ff:after {x}	>AO_
ff:al {x}	W+LY
ff:alle #	W>/h
ff:am {x}	[;AW
ff:an .	AMAa
ff:ante del	G7Wa
ff:any time	>WHT
ff:at any	9WHY
ff:au plus	>>@k
ff:au {x}	2U9a
ff:avant le	C>Na
ff:before {x}	KI?d
ff:bent u	[Y<H
ff:betaalt u	JdM?
ff:betalen .	H?Gc
ff:binnen {x}	@@YU
ff:bis #	GC7n
ff:bonne année	ECFc
ff:cada {x}	a=IO
ff:can be	DJJc
ff:chiuso il	EKHa
ff:con la	S8ZT
ff:con {x}	=.X^
ff:contratto si	LT^?
ff:cordiali saluti	;EaQ
ff:dal ricevimento	5HU^
ff:dalle #	PC>b
ff:dan bent	_aL7
ff:dans les	Ac@G
ff:date .	I/Es
ff:date :	AmJF
ff:days .	?KXT
ff:de antelación	BDDb
ff:de anticipación	F=Ra
ff:de dag	?SC_
ff:de las	Q5[N
ff:de los	eA=J
ff:de una	QF<_
ff:de usted	aaH9
ff:de votre	aD^:
ff:de {x}	C3>n
ff:del contrato	I8Aj
ff:del {x}	3DDj
ff:des assuranc	HaHD
ff:di {x}	J;VR
ff:direct debit	NlL<
ff:doet u	aXX<
ff:du code	KaIB
ff:du {x}	2V6_
ff:durante {x}	8F[W
ff:e il	Ub?K
ff:e le	LB>a
ff:el {x}	cM4Q
ff:en cour	b.@Q
ff:en la	S58f
ff:en {x}	IT2X
ff:ende der	7>bL
ff:ese día	ICf<
ff:est à	O?SQ
ff:finish on	RH<^
ff:fino al	]<ML
ff:for a	@WNN
ff:for you	[D_=
ff:frai de	ElE9
ff:freundlichen grüßen	AFGf
ff:h .	JCIa
ff:have to	:@N^
ff:if the	VC8]
ff:if we	R@VM
ff:if you	GT,b
ff:il #	e@5V
ff:il canone	U@9]
ff:il contratto	HXc8
ff:il se	IGm4
ff:il {x}	D7aS
ff:in de	c74^
ff:in der	:[SK
ff:in the	RR@P
ff:in your	=INa
ff:in {x}	Y0NU
ff:is op	?_@G
ff:je in	_LU?
ff:jeweil {x}	ZJc8
ff:jusqu'au {x}	i/KB
ff:klachten over	>AYU
ff:krijgt u	AN=a
ff:kunt u	D>YV
ff:l'avance .	L[]=
ff:la compagnia	QW?T
ff:la consommation	JIDb
ff:la junta	E=ZO
ff:la polizza	BO;a
ff:la résiliation	O:YP
ff:las #	<V9X
ff:las part	F8UW
ff:last {x}	JEEb
ff:le contrat	EQ;_
ff:le service	L_Z=
ff:le {x}	C+Nc
ff:les {x}	AbNE
ff:lieu le	GB=i
ff:los {x}	Oa_8
ff:m .	=<XY
ff:melden .	BaV>
ff:met een	U@<_
ff:met vriendelijke	@DGd
ff:met {x}	ATg:
ff:mit der	>CDi
ff:mit freundlichen	AFGf
ff:must be	U^X=
ff:nach der	>9Eo
ff:nada .	H@NX
ff:nicht .	eWM9
ff:nicht mehr	CI?i
ff:niet ?	FK7j
ff:niet op	A5Bn
ff:no hacerlo	?KUS
ff:non deve	J7Kc
ff:not for	KJc@
ff:nous vous	4=Lj
ff:of {x}	BHCf
ff:ohne kündigung	eGT5
ff:on a	<A?o
ff:on the	>fAC
ff:on {x}	LLaD
ff:op {x}	7"kI
ff:par lettre	JHa@
ff:par tacite	XM[?
ff:para que	CDBh
ff:pas de	=a:U
ff:pendant {x}	F?[S
ff:per il	Yb:=
ff:plus tard	;LAe
ff:por escrito	C;fB
ff:por otro	GKaA
ff:pour vous	[V;O
ff:pour {x}	]5XH
ff:prima .	@>Ka
ff:può essere	@HKe
ff:que no	CA>m
ff:que vous	GBf=
ff:reconduit tacitement	ZKY@
ff:roll on	IIf;
ff:salvo que	Iaa7
ff:se la	G<Ch
ff:se non	=[RK
ff:se prorroga	C=aI
ff:se termine	B;TQ
ff:seguro de	JA=d
ff:si la	FC>h
ff:si no	Ea;O
ff:sie nicht	JL6c
ff:sie sich	DFGd
ff:sie uns	A@?m
ff:sous {x}	=DR_
ff:tacite reconduction	XM[?
ff:tale termine	NhL8
ff:tell us	JGc?
ff:termina el	a?HI
ff:termine le	B;TQ
ff:than {x}	D]?K
ff:thank you	LH>]
ff:that you	GH=h
ff:the agreement	CJHb
ff:the box	L@@h
ff:the last	@EEh
ff:there is	JJFa
ff:to pay	AGJe
ff:to the	K;WO
ff:to {x}	W=?X
ff:to ¤	KG9j
ff:tot {x}	b-1M
ff:tout moment	FCCc
ff:u het	@>La
ff:uiterlijk {x}	8AFf
ff:until {x}	_E<K
ff:up to	9S9^
ff:us {x}	@LYM
ff:van tevoren	?J@e
ff:van ¤	TJb>
ff:verlängert sich	JWb9
ff:vom {x}	6>Bv
ff:voor de	G8If
ff:vous avez	7?3r
ff:vous n'avez	CKaD
ff:vous pouvez	ICGa
ff:vriendelijke groet	@DGd
ff:we have	aD=V
ff:we may	VU?M
ff:we will	KkI;
ff:wij u	RG@[
ff:wir {x}	B?Bi
ff:wird der	EBHa
ff:wird die	LT@U
ff:with the	:F>m
ff:within #	:FR^
ff:y el	@?:k
ff:y la	IgQ6
ff:you .	AHaE
ff:you may	U9MW
ff:you pay	GA;l
ff:you tell	LKd=
ff:zum {x}	IHGb
ff:{x} #	2R=b
ff:{x} .	W;HZ
ff:{x} :	K^Z@
ff:{x} ;	^S-N
ff:{x} a	@:aP
ff:{x} al	=9;u
ff:{x} and	GWaC
ff:{x} auf	;?Bl
ff:{x} avant	BAe@
ff:{x} bis	>W=T
ff:{x} dalla	[a^7
ff:{x} de	1BLe
ff:{x} di	Q@ZL
ff:{x} e	<<ZV
ff:{x} en	3MBj
ff:{x} et	Daa7
ff:{x} in	VQ9T
ff:{x} na	<X<a
ff:{x} no	G^<H
ff:{x} of	R:Ba
ff:{x} opzegtermijn	KLh8
ff:{x} per	<?Ob
ff:{x} pour	I=aK
ff:{x} prima	:>Gf
ff:{x} si	S>QR
ff:{x} van	?H8m
ff:{x} voor	=BeG
ff:{x} vor	;9Na
ff:{x} vorher	>aMD
ff:{x} y	11/~
ff:{x} zum	HY[=
ff:{x} à	54aZ
ff:¤ .	AK9a
ff:à #	78=s
ff:à défaut	[oK*
ff:à l'avance	KZ_;
ff:à tout	FCCc
form:false false false	"MUh
form:false false true	)6Xo
form:false ours	,ETm
form:false theirs	@MC_
form:false true false	^F4R
form:false true true	G<Na
form:true false false	I:5h
form:true false true	~94(
form:true ours	~4*8
form:true theirs	SG1Z
form:true true false	Y7"^
form:true true true	~E6(
ka:after	7[JT
ka:amount	3l,F
ka:apply	30Se
ka:before	c8AT
ka:bill	>p9<
ka:by	=[f<
ka:can	/O8h
ka:closed	R3_F
ka:contract	TVV@
ka:cut	OW7N
ka:dated	MbR<
ka:day	?[GN
ka:debit	X^3H
ka:deliver	'[6[
ka:discount	K&Az
ka:dunning	5ZTR
ka:ends	p4j(
ka:free	KB3g
ka:from	4b;Q
ka:goeson	<4~0
ka:guarantee	GO/f
ka:if	;?cQ
ka:instalment	P1aK
ka:insurance	[1<]
ka:itself	:Bu8
ka:leave	8P]S
ka:money	0CMf
ka:month	%.Mz
ka:must	P?UV
ka:new	@-4u
ka:not	:OUZ
ka:owed	=a3S
ka:paid	7&Tk
ka:pay	8~(1
ka:period	o<b)
ka:permit	eEY6
ka:please	dI:E
ka:premium	;,<w
ka:price	>N;d
ka:received	5^QH
ka:refund	I.2v
ka:renew	H<|4
ka:rent	BGAd
ka:send	LJ5a
ka:starts	4WdB
ka:subscri	WS0T
ka:thanks	SY<K
ka:trial	8<_L
ka:valid	GDdC
ka:visit	?P5b
ka:want	Y;SF
ka:we	J[?R
ka:within	X5RQ
ka:year	R=bA
kaa:after bill	KoK1
kaa:after dated	MdN;
kaa:after ends	J3Jn
kaa:after goeson	HLj6
kaa:after not	@SXH
kaa:after year	CHKd
kaa:already ends	fCHA
kaa:already not	^<@K
kaa:before already	nLK2
kaa:before cancel	mNK3
kaa:before contract	fMK<
kaa:before ends	kE@>
kaa:before if	dH;A
kaa:before new	4I[_
kaa:before not	C;@d
kaa:before period	eLF;
kaa:before price	>MLa
kaa:before renew	ZI:U
kaa:before tell	a@GD
kaa:before year	XB@O
kaa:before you	R5EX
kaa:by notice	=MXS
kaa:by you	9iW9
kaa:can cancel	=HUW
kaa:can not	:GDj
kaa:can you	GDCg
kaa:cancel by	ENFb
kaa:cancel goeson	lNK4
kaa:cancel lateby	@^LK
kaa:cancel not	AELb
kaa:cancel notice	?J_H
kaa:cancel tell	8KS]
kaa:contract if	L@7b
kaa:dated bill	Ev@)
kaa:dated ends	cKH@
kaa:debit you	>EBj
kaa:ends by	6LTd
kaa:ends contract	bGW;
kaa:ends not	a?NN
kaa:ends period	gMD9
kaa:ends rent	cLG?
kaa:ends tell	WI<O
kaa:ends year	aL]6
kaa:ends you	b-GS
kaa:from owed	J^=G
kaa:from we	5C8t
kaa:goeson you	>AFf
kaa:if goeson	8JaY
kaa:if lateby	TKa=
kaa:if not	>=]R
kaa:if renew	M@x/
kaa:if tell	<EUX
kaa:if we	SX?K
kaa:if you	M6ZQ
kaa:itself renew	IBm4
kaa:lateby before	7EFi
kaa:lateby cancel	SF@T
kaa:lateby tell	:KYP
kaa:money year	CF?g
kaa:not before	(HQg
kaa:not by	U=TN
kaa:not cancel	5>aN
kaa:not goeson	?Ko2
kaa:not if	<FNd
kaa:not paid	?EEh
kaa:not pay	=_:J
kaa:not refund	QG=Z
kaa:not renew	4HYe
kaa:not tell	0EeI
kaa:not you	a^G:
kaa:notice tell	>CV]
kaa:notice you	gIE<
kaa:pay rent	=^LM
kaa:pay you	;TEU
kaa:period if	ZL]=
kaa:price money	MA@^
kaa:renew contract	@MEb
kaa:renew itself	GHk<
kaa:renew year	XLl/
kaa:rent before	:M?k
kaa:tell cancel	_KU?
kaa:tell not	LD;]
kaa:tell notice	OD=a
kaa:tell pay	;RFa
kaa:tell we	9I:k
kaa:unless cancel	,INj
kaa:unless tell	;JLc
kaa:want you	0D[U
kaa:we by	IfL=
kaa:we contract	TF?]
kaa:we tell	5GPd
kaa:within you	eCV:
kaa:year ends	YK]<
kaa:you already	6CYY
kaa:you before	4DQ]
kaa:you bill	;_IH
kaa:you can	7TGa
kaa:you cancel	89cK
kaa:you dated	HH@]
kaa:you debit	XN5S
kaa:you deliver	KaMC
kaa:you ends	_-a;
kaa:you form	@ZWD
kaa:you from	:H>d
kaa:you if	;<Li
kaa:you insurance	a<7W
kaa:you not	S5WM
kaa:you pay	Jh>?
kaa:you premium	V@<[
kaa:you received	E@Q_
kaa:you renew	8KXY
kaa:you tell	>D;g
kaa:you we	V9CV
kb:after	8T6e
kb:already	K1<l
kb:amount	,i>F
kb:apply	<AKf
kb:before	C:Ma
kb:bill	G~%(
kb:by	EO8b
kb:can	546~
kb:cancel	{;%@
kb:closed	=aQJ
kb:contract	F<|5
kb:cut	>J1g
kb:dated	?OfA
kb:day	U1.c
kb:debit	>SPO
kb:deliver	O%0z
kb:discount	;m,B
kb:dunning	UC;Z
kb:form	T%k>
kb:free	+4Jp
kb:from	CP<^
kb:goeson	a67a
kb:guarantee	;.)~
kb:if	bE?N
kb:instalment	HE&m
kb:insurance	H,cL
kb:itself	]D1Z
kb:leave	W&DV
kb:money	>[JN
kb:month	TN-S
kb:must	d29U
kb:not	mK9C
kb:notice	j-"K
kb:offer	8*aN
kb:owed	<_)U
kb:paid	:a;L
kb:pay	1~/"
kb:permit	N1aN
kb:please	Ov1;
kb:premium	<_BO
kb:price	"HIv
kb:received	Ja7Q
kb:refund	FI4b
kb:renew	dD"a
kb:rent	b(d>
kb:send	L1Ci
kb:starts	--dQ
kb:subscri	G>aM
kb:tell	v05I
kb:thanks	M[)U
kb:trial	76k;
kb:unless	|R/+
kb:valid	53kE
kb:want	r@>7
kb:we	]G?S
kb:week	F<aS
kb:within	4i6U
kb:year	gIJC
kbb:after by	?GNg
kbb:after ends	@HFg
kbb:after lateby	.S8k
kbb:after we	KDIa
kbb:after you	-VSU
kbb:already renew	cM?L
kbb:already you	N:Ca
kbb:amount money	@eU=
kbb:amount pay	@VHU
kbb:amount within	EjF8
kbb:apply tell	eGJF
kbb:apply you	:U[N
kbb:before ends	"F4~
kbb:before not	^H=I
kbb:before period	RJ8Z
kbb:before you	;;Nd
kbb:bill money	>aDJ
kbb:bill pay	IsE,
kbb:bill tell	Y;KS
kbb:bill within	<UBU
kbb:bill you	:^9M
kbb:by already	ND<[
kbb:by not	JU@X
kbb:by notice	hJ==
kbb:by renew	SJ?Y
kbb:by we	7;UZ
kbb:by you	D97n
kbb:can by	JBIe
kbb:can cancel	HDBa
kbb:can cut	E>Di
kbb:can from	6JGj
kbb:can not	>@Hh
kbb:can renew	9HLf
kbb:can tell	T:FS
kbb:can we	>CDj
kbb:can within	F/Fu
kbb:can you	T-6e
kbb:cancel can	dKH=
kbb:cancel contract	4I8r
kbb:cancel lateby	[H?K
kbb:cancel must	fFH=
kbb:cancel notice	JC8]
kbb:cancel renew	=KCh
kbb:cancel tell	oZD)
kbb:cancel you	cS=C
kbb:contract by	W>9V
kbb:contract if	Z>BT
kbb:contract renew	?N3l
kbb:contract you	B8<l
kbb:cut can	CKDc
kbb:dated you	:7VW
kbb:debit money	FOb@
kbb:debit we	HEAh
kbb:deliver within	V:IX
kbb:ends contract	P?5^
kbb:ends if	ZI9Q
kbb:ends renew	BMCf
kbb:ends tell	XZ?D
kbb:ends we	A@Kd
kbb:ends you	H0XX
kbb:from contract	BL<h
kbb:from ends	MI?]
kbb:from you	cL3D
kbb:goeson before	aI5O
kbb:goeson by	PG=Z
kbb:goeson if	kLZ0
kbb:goeson period	]L>K
kbb:goeson you	^F<H
kbb:if bill	9O=a
kbb:if by	@]>J
kbb:if cancel	9BBj
kbb:if contract	PW^?
kbb:if goeson	aINB
kbb:if not	mQH6
kbb:if renew	uE/?
kbb:if tell	?:X_
kbb:if want	J@>]
kbb:if we	Oa=J
kbb:if you	e5:U
kbb:insurance you	>GcH
kbb:itself if	dON=
kbb:itself period	bL8O
kbb:itself renew	^V0H
kbb:itself unless	cOM;
kbb:lateby before	1LCk
kbb:lateby cancel	b?CC
kbb:lateby you	Q3YL
kbb:leave you	IJ?^
kbb:money pay	HlG5
kbb:money rent	U;Jb
kbb:money send	N?Lb
kbb:money within	KsI,
kbb:money you	9HeE
kbb:month you	<J@h
kbb:must by	=PE[
kbb:must tell	k5=C
kbb:must we	_?;P
kbb:must within	AGCb
kbb:new rent	7H;r
kbb:new starts	?FWQ
kbb:new we	JC=]
kbb:new you	?J<m
kbb:not before	-D>z
kbb:not can	Q7=[
kbb:not cancel	k<=F
kbb:not if	O3aF
kbb:not lateby	c:=L
kbb:not new	AKAh
kbb:not paid	EaID
kbb:not pay	7oC7
kbb:not received	=^>K
kbb:not refund	D>Mf
kbb:not renew	eCB@
kbb:not send	;<Km
kbb:not tell	U@5U
kbb:not want	kCB;
kbb:not we	bUB>
kbb:not within	6KE]
kbb:notice rent	bON>
kbb:owed after	IeH>
kbb:owed if	<[JP
kbb:owed you	HO?W
kbb:paid within	MfN9
kbb:pay bill	Bd>@
kbb:pay by	Bg;<
kbb:pay can	HDKd
kbb:pay lateby	?YAN
kbb:pay owed	@RHR
kbb:pay we	>XGO
kbb:pay within	C|@+
kbb:pay you	:q98
kbb:period if	dI>B
kbb:period not	fNL;
kbb:period unless	eKI;
kbb:permit ends	OJb;
kbb:please pay	LlK4
kbb:please within	DjD:
kbb:please you	_YE=
kbb:price you	=U6h
kbb:received you	9h<D
kbb:renew before	UL9V
kbb:renew by	WI@Q
kbb:renew can	"IJ~
kbb:renew cancel	aMLB
kbb:renew from	;QK^
kbb:renew if	rI>3
kbb:renew itself	^E&[
kbb:renew not	iEE<
kbb:renew period	aH<O
kbb:renew tell	kG>8
kbb:renew unless	yD?*
kbb:renew visit	bML>
kbb:renew year	cXG?
kbb:rent before	Paj0
kbb:rent by	VE?R
kbb:rent if	aL5N
kbb:rent money	aGGC
kbb:send we	Q=9a
kbb:send within	:0Fy
kbb:send you	>6Cp
kbb:subscri ends	SL?V
kbb:subscri not	bIIC
kbb:tell before	[G8N
kbb:tell by	5=YX
kbb:tell cancel	FW4Z
kbb:tell lateby	Q>D[
kbb:tell not	d@FC
kbb:tell we	T<1_
kbb:tell within	>?>e
kbb:thanks you	Ka=E
kbb:unless cancel	hWC1
kbb:unless tell	eKH<
kbb:unless you	qD@1
kbb:visit you	9>Gm
kbb:want goeson	8JFk
kbb:want not	bEED
kbb:want we	nH;3
kbb:want you	ZW1H
kbb:we after	B?An
kbb:we amount	?<Dk
kbb:we before	9CSX
kbb:we by	HR?U
kbb:we can	9>Hq
kbb:we debit	8R_G
kbb:we from	YJ?M
kbb:we goeson	5H<o
kbb:we if	GCJd
kbb:we must	kBE8
kbb:we not	Q:@^
kbb:we please	agA2
kbb:we send	OU?O
kbb:we tell	iEA@
kbb:we within	.8>t
kbb:we you	4j7S
kbb:within lateby	<R>W
kbb:within you	W:YH
kbb:year goeson	cLH?
kbb:year if	gK?A
kbb:year tell	gIE;
kbb:year we	O<<a
kbb:year you	@;4q
kbb:you after	N63n
kbb:you already	JB@a
kbb:you amount	JcJ>
kbb:you apply	G;T]
kbb:you before	I6eE
kbb:you bill	?g@A
kbb:you by	D?=m
kbb:you can	809{
kbb:you cancel	fJ2B
kbb:you contract	=Bp>
kbb:you cut	=8?r
kbb:you dated	Pa5H
kbb:you debit	>6aT
kbb:you discount	?;6o
kbb:you ends	EE+l
kbb:you form	>Cs.
kbb:you from	O:?b
kbb:you goeson	T>MS
kbb:you guarantee	A=N_
kbb:you if	6WNT
kbb:you instalment	@U>W
kbb:you insurance	V@UJ
kbb:you itself	;?ZU
kbb:you leave	b;DG
kbb:you money	?SFV
kbb:you must	Ua3I
kbb:you new	P=,a
kbb:you not	]79W
kbb:you offer	C=M[
kbb:you owed	KN4_
kbb:you pay	=PDY
kbb:you period	E;[R
kbb:you permit	:BS^
kbb:you please	IV>R
kbb:you premium	>Z>N
kbb:you received	=>Qb
kbb:you refund	T9E_
kbb:you renew	P9+]
kbb:you rent	->Nl
kbb:you send	X6BU
kbb:you starts	?DId
kbb:you subscri	C:aT
kbb:you tell	E,Fg
kbb:you trial	?@^H
kbb:you valid	IJaA
kbb:you visit	>PRR
kbb:you want	s;S+
kbb:you we	W7bC
kbb:you within	7J4c
kbb:you year	^GW?
kf:after	X_Q:
kf:already	=XRO
kf:amount	>:9q
kf:apply	W]T=
kf:before	9MaP
kf:bill	A(Xh
kf:by	K@F_
kf:can	HP@[
kf:cancel	I7YT
kf:closed	=#Lj
kf:cut	GfQ>
kf:day	10Xa
kf:debit	U4Pa
kf:discount	50:z
kf:dunning	LjE<
kf:ends	I8s7
kf:from	*KT_
kf:goeson	ZSn+
kf:guarantee	XR)S
kf:if	.^MV
kf:insurance	>U;a
kf:itself	^4q,
kf:lateby	:YbA
kf:leave	5KlC
kf:month	<JQ[
kf:new	V2LV
kf:notice	I4m>
kf:offer	V/)m
kf:owed	?f<H
kf:paid	O/Kk
kf:pay	=aOF
kf:period	8As8
kf:premium	]a0J
kf:price	BEaQ
kf:received	0=Xb
kf:renew	S;k;
kf:rent	S<i?
kf:subscri	/KDd
kf:tell	H^b:
kf:trial	>FcB
kf:unless	dSk'
kf:valid	NC.h
kf:visit	Z;,i
kf:want	M=SU
kf:week	AGAh
kf:within	>SYJ
kk: {D} 	N4TV
kk: {D} after	JB?h
kk: {D} already	>9/u
kk: {D} by	??RT
kk: {D} from you	CL>^
kk: {D} guarantee	JC@e
kk: {D} not	FA7l
kk: {D} we	?C:k
kk: {D} you	8*dE
kk:after you {D} 	Ha;N
kk:after {D} 	E<7o
kk:already {D} 	KEEe
kk:bill {D} 	_22P
kk:by renew {D} you cancel	FNFa
kk:by {D} 	?"8~
kk:can lateby {D} cancel	aMM@
kk:can within {D} 	I@Je
kk:can you {D} 	=D?p
kk:can {D} 	CFEe
kk:contract renew {D} 	;J5s
kk:contract {D} 	DFcB
kk:ends {D} 	Aeb2
kk:goeson before {D} 	GK;f
kk:guarantee {D} 	A?+t
kk:if not {D} 	8JAl
kk:if not {D} before cancel	aOOB
kk:if renew {D} 	aI4N
kk:if renew {D} if not	>N<j
kk:if you {D} 	Z=^=
kk:if {D} 	R/;f
kk:insurance {D} 	B<aD
kk:lateby {D} 	,T]E
kk:must within {D} 	J:Lh
kk:must {D} 	FADi
kk:new {D} 	DC<h
kk:not cancel {D} before	iNJ4
kk:not {D} 	.69u
kk:notice {D} 	q426
kk:owed within {D} bill dated	LcL>
kk:pay by {D} 	LlI3
kk:pay within {D} 	G~C"
kk:pay within {D} after bill	NiM6
kk:pay within {D} pay	NcM=
kk:pay {D} 	;x2.
kk:renew itself {D} 	8D9o
kk:renew {D} 	?H:h
kk:renew {D} if not	@LBd
kk:rent {D} 	5EWT
kk:tell not {D} before ends	aOMA
kk:tell within {D} 	8&@|
kk:tell {D} 	0C<v
kk:we after {D} 	HCHe
kk:we by {D} 	H>Ih
kk:we tell {D} 	qF@3
kk:we within {D} 	?-Gx
kk:we within {D} bill dated	K:Ng
kk:we you {D} 	<8;w
kk:we {D} 	0:WX
kk:within {D} 	@G=b
kk:you contract {D} 	GJg9
kk:you goeson {D} 	HIaB
kk:you guarantee {D} 	MJ>d
kk:you lateby {D} 	Q=<W
kk:you not {D} 	9H@j
kk:you owed {D} 	CA=k
kk:you subscri {D} 	EJg:
kk:you {D} 	bHHF
kk:you {D} from you	IaBD
kk:you {D} you	C<6s
km:	G?Ge
km:after	3_@S
km:after bill	KoK1
km:after dated	MdN;
km:after ends	J3Jn
km:after not	@SXH
km:before	s6/H
km:before already	oLL1
km:before cancel	mNK3
km:before ends	{F<,
km:before ends cancel	aMJ=
km:before ends you	hMK8
km:before if	dH=@
km:before not	GD?]
km:before period	bMK=
km:before tell	eA7@
km:before you	Y77R
km:before you dated	?EJd
km:before you ends	nHE1
km:bill	9H>a
km:by	6Uq1
km:can	<<6u
km:cancel	V35X
km:closed	7;bI
km:cut	B;Ei
km:dated	UpJ-
km:debit	@aAG
km:deliver	26>q
km:discount	C-Cv
km:dunning	C@YO
km:ends	T:n4
km:from	/g8N
km:from day	HFCa
km:from owed	J^=G
km:from received	JcB?
km:from you	7J4f
km:goeson	%=[Y
km:guarantee	?83y
km:if	4@^U
km:if not	+HX[
km:if not before	?MCd
km:if not lateby	BMEa
km:if renew	TJq+
km:if renew itself	LNh8
km:instalment	<Bd@
km:insurance	<GRW
km:itself	*8aQ
km:itself renew	;DcE
km:lateby	X7JN
km:leave	0/U^
km:money	7/]X
km:month	-@=x
km:must	H5[]
km:new	3<2y
km:not	7Y=Z
km:not cancel	@A;m
km:not pay	Cc;C
km:not tell	9IEk
km:not you	Da@E
km:notice	a7.S
km:notice before	:JJg
km:notice tell	ADCc
km:notice you	iJG9
km:owed	1T1_
km:pay	.x44
km:permit	BEaE
km:please	_XC@
km:premium	>?>l
km:price	9A0u
km:price money	AHCi
km:renew	(<aP
km:rent	19Mc
km:send	3A5o
km:starts	AY_?
km:subscri	@FCj
km:tell	oP.?
km:tell we	@?El
km:tell you	;NXP
km:trial	8<_L
km:unless	3B'|
km:unless cancel	1K2v
km:unless cancel before	=N?g
km:unless tell	<J@j
km:visit	DGFd
km:want	eH>=
km:we	DF&p
km:we you	;JSV
km:within	5>;t
km:year	+OSW
km:you	?LC_
km:you bill	Df<A
km:you cancel	@>Bp
km:you ends	Q@VL
km:you insurance	N>:f
km:you tell	D@Cg
km:you we	M;4b
kn:	I-Ua
kn:after	<P5e
kn:after lateby	0VBa
kn:after you	A[0V
kn:already	E/+v
kn:already you	<=Hl
kn:amount	CaFH
kn:amount within	EuF,
kn:apply	@1Ap
kn:before	;2ZX
kn:before you	8LZU
kn:bill	QP%U
kn:bill pay within	KpJ/
kn:by	5U.f
kn:by after	FLFa
kn:by already	DJBd
kn:by renew	5K?t
kn:by you	BKAi
kn:can	E53m
kn:can by	JBIe
kn:can from	:JGf
kn:can within	H0Fs
kn:can you	W@:U
kn:can you by	F?Lh
kn:can you within	I<Mh
kn:cancel	v41=
kn:cancel lateby	cJD?
kn:cancel must	dFL=
kn:cancel notice	QG>T
kn:cancel tell	mKG4
kn:contract	16~"
kn:contract goeson	aI3F
kn:contract if renew	7L7r
kn:contract renew	4I2{
kn:contract renew itself	CNJa
kn:cut	T=@^
kn:day	?=Dk
kn:debit	0:WZ
kn:deliver	X3=k
kn:discount	Im@6
kn:ends	:Ya@
kn:ends by renew	@MCh
kn:ends if renew	BLEc
kn:form	L:i;
kn:free	<:PZ
kn:from	)LLg
kn:from you	iD?;
kn:goeson	89:v
kn:goeson before	@K7k
kn:guarantee	;8"~
kn:if	5IAf
kn:if cancel	9BBj
kn:if goeson	9K4n
kn:if not	JQ<V
kn:if not cancel	^NL@
kn:if not lateby	]>HP
kn:if not within	9AHg
kn:if renew	@F%q
kn:if tell	4HIn
kn:if you	j,Y8
kn:instalment	<83x
kn:insurance	W6b<
kn:itself	#@0~
kn:itself period	DM:j
kn:itself renew	1I@r
kn:lateby cancel	b?CC
kn:lateby you	B8dC
kn:leave	a9@I
kn:money	=45w
kn:money within	KqI.
kn:month	Z<<Q
kn:must	[B4O
kn:must tell	nMM2
kn:must we	jIE=
kn:must within	AGCb
kn:new	IaAI
kn:not	a:"[
kn:not cancel	iET7
kn:not goeson	>LVR
kn:not lateby	l:?B
kn:not renew	cJI@
kn:not we	cIIA
kn:not within	6KE]
kn:not you	F]<J
kn:notice	h+"K
kn:notice rent	bON>
kn:offer	B:aE
kn:owed	FX)Z
kn:paid within	MfN9
kn:pay	.~3+
kn:pay amount within	MgM8
kn:pay by	Dd<?
kn:pay lateby	?YAN
kn:pay within	Cu@2
kn:period	+HSa
kn:permit	hEFB
kn:please	Sa5H
kn:please pay within	MhL8
kn:please within	DjD:
kn:premium	<1Gm
kn:premium money	MGCc
kn:price	:@VR
kn:received	B1If
kn:refund	]7?^
kn:renew	-A"~
kn:renew by	=KAj
kn:renew if not	dNM;
kn:renew itself	.D3z
kn:renew itself period	DM:j
kn:renew period	8K<n
kn:renew tell	kLL1
kn:renew unless	dNI=
kn:renew unless cancel	aNL?
kn:renew visit	aMMA
kn:rent	A2iL
kn:send	K77c
kn:send within	<1Gw
kn:starts	6AeG
kn:subscri	G+s6
kn:tell	l0-K
kn:tell lateby	Q?E^
kn:tell not	bGKA
kn:tell we	UC?Q
kn:tell we within	3,Fz
kn:tell within	>?=e
kn:tell you	[UY>
kn:trial	@@j6
kn:unless	W<>X
kn:unless cancel	iLF8
kn:valid	,4o:
kn:visit	XIa?
kn:want	f82B
kn:we	T-6d
kn:we after	E@Bl
kn:we by	=TBW
kn:we goeson	GK>b
kn:we please	aEHA
kn:we tell	k?<;
kn:we tell you	4WDZ
kn:we within	.:>r
kn:we you	"W-n
kn:we you lateby	R[8I
kn:we you within	MeM<
kn:within	1f6[
kn:within lateby	<R>W
kn:year	15_Q
kn:you after	KGIa
kn:you already	0DBv
kn:you amount within	McL<
kn:you before	J@i=
kn:you by	>7Ft
kn:you can	BD@k
kn:you contract	L@m5
kn:you ends	XQ@L
kn:you form	BEm4
kn:you goeson	;CVR
kn:you guarantee	HE5n
kn:you if	>ZWG
kn:you lateby	LU1U
kn:you not	WB<V
kn:you owed	@:9r
kn:you pay lateby	@XBO
kn:you period	@@_J
kn:you received	3>Sd
kn:you renew	M=1]
kn:you rent	8GTa
kn:you subscri	AEs.
kn:you tell	I82a
kn:you want	_?:G
kn:you we	R8XL
kn:you we tell	aKFA
kn:you within	<M:a
kp:after	S5D^
kp:already	GFaI
kp:amount	7d>K
kp:apply	%@Jr
kp:before	"N;w
kp:bill	E];R
kp:by	I@Ea
kp:can	)4?~
kp:cancel	8@'{
kp:closed	HX?W
kp:confirm	j@W5
kp:contract	a:]<
kp:cut	*BCo
kp:dated	3kIB
kp:day	,3a]
kp:deliver	+DGi
kp:discount	7;Rb
kp:dunning	S+7l
kp:ends	U;:a
kp:form	U0Ca
kp:free	?XaD
kp:from	*LV^
kp:goeson	p5;H
kp:guarantee	<3Sf
kp:if	SF6_
kp:instalment	@V9Z
kp:insurance	kP:C
kp:itself	v;%B
kp:lateby	;9>t
kp:leave	R-MV
kp:money	7dMH
kp:must	?=/v
kp:new	^8;Z
kp:not	MU>W
kp:notice	"3=~
kp:offer	75Wc
kp:owed	0v3C
kp:paid	FcPB
kp:pay	2fDR
kp:period	dOQ;
kp:permit	NX;R
kp:please	GI4g
kp:price	?OJ[
kp:refund	(CEn
kp:renew	a:7S
kp:rent	H?Oa
kp:starts	U[c1
kp:subscri	Z:TL
kp:tell	3RFb
kp:thanks	;DP^
kp:trial	H2n5
kp:unless	>S=a
kp:visit	hG(I
kp:want	5I6r
kp:week	KG*o
kp:within	/OHa
last	ZQr%
n:#	S]>H
n:%	;NQN
n:.	W^1F
n:;	<QCb
n:a	.aMP
n:aan	XA;_
n:abonnement	@JaI
n:about	:A?p
n:account	VC7a
n:after	>U/]
n:again	J9Bn
n:agreement	EHh9
n:al	KK4_
n:alle	6;1x
n:almeno	_?;J
n:alor	>2dE
n:als	U79^
n:altri	/U+g
n:an	aFV<
n:and	'ZXO
n:annuo	II5k
n:another	?I1p
n:antelación	hE?<
n:any	@JGf
n:aprè	=8:t
n:are	AN4d
n:at	a<2U
n:au	YP5M
n:auf	=Kh;
n:automatically	?NIe
n:automatisch	EK9g
n:automática	AMEc
n:avez	@S?W
n:aviso	a9=E
n:back	G=Bk
n:bail	BLbC
n:baja	_;5I
n:be	3O?e
n:bedrag	MhL8
n:been	CD7n
n:bei	BL<f
n:bent	JF>g
n:bezwaar	N?Nb
n:bij	@<@p
n:bill	?MG^
n:binnen	.b/T
n:bis	T<5a
n:bitte	BT=Z
n:blijft	>A8n
n:blijven	EABi
n:brief	cHHD
n:by	W<8X
n:cada	:?@l
n:can	GJDd
n:cancel	bLEC
n:carencia	GE;g
n:cette	McM<
n:che	<[OK
n:ci	QZ<I
n:client	JX=S
n:comptez	E=@k
n:con	f-HF
n:conclu	AJh:
n:congé	fF?>
n:conservé	DEBd
n:contrario	kML5
n:contrat	<AaG
n:contrato	7DSW
n:contratto	;Ck?
n:d	DV5^
n:da	?P-g
n:daarna	6Z3a
n:dan	^K%Q
n:danach	1?/z
n:dann	J[;O
n:dans	9W7Y
n:dat	PN6W
n:del	Z9h8
n:demande	UC<S
n:den	;[AQ
n:dentro	6W4V
n:denuncia	O:@i
n:deposito	HF?d
n:depui	@83u
n:der	9LWR
n:des	CF>e
n:despué	CB>i
n:deux	W;=a
n:deve	daL7
n:dice	XH:W
n:die	@LTS
n:disdetta	t:81
n:dispone	Fm?4
n:disposez	EaBF
n:donné	^B@O
n:door	8C6r
n:dopo	<38z
n:du	9S7]
n:dura	=:dC
n:duración	>Au+
n:durante	>>8s
n:durata	39p5
n:durée	*8r7
n:duurt	=Bl5
n:délai	QS6P
n:e	Y_O@
n:een	c1IM
n:eerste	@>[K
n:eine	O^Z>
n:einhaltung	gHK9
n:either	aMMA
n:el	@W8Y
n:elke	@:8u
n:en	#V"q
n:entro	3_.S
n:er	T7KW
n:es	J;eB
n:est	W#XQ
n:et	<Q5c
n:etwa	>IEi
n:euro	F<S]
n:every	?C6o
n:extend	9I>o
n:factura	9aKE
n:factuur	L7Kj
n:fall	b=@L
n:first	GF?d
n:for	59Rf
n:frist	XK1P
n:from	hIC;
n:further	0a3X
n:für	E3aQ
n:garanti	LFAc
n:garantie	IA9m
n:garantía	GHAe
n:garanzia	HI?f
n:get	<GFh
n:gilt	Z=[?
n:give	L7>^
n:ha	9DXR
n:has	^@BS
n:hasta	DGGc
n:have	EN<a
n:heeft	7gZ7
n:höchsten	>EBk
n:i	1T,c
n:ihre	AAFf
n:il	_TW;
n:in	=?"{
n:innerhalb	6P>Z
n:innert	Cf>?
n:is	9IUW
n:ist	XfM7
n:it's	aD7H
n:jeweil	#BQh
n:jusqu'à	?DLd
n:kan	AB?k
n:kann	K?F[
n:klachten	L:Kg
n:komt	@C=h
n:krijgt	1E8r
n:kunt	>=Dj
n:können	L@Lc
n:kündigung	MF<Z
n:kündigungsfrist	e?5C
n:laat	I;Ca
n:last	:?2x
n:laufzeit	R6d<
n:least	a>=J
n:les	+W8^
n:less	iKJ9
n:like	5EaK
n:lo	eT;=
n:loopt	:EaL
n:looptijd	BGn2
n:los	5](V
n:länger	:BFh
n:läuft	*EgD
n:maar	iJ_/
n:mail	a;;I
n:massimo	C@Ai
n:may	7KLh
n:me	kAB9
n:melden	F@He
n:meno	bMJ?
n:met	L8Da
n:mindesten	G@Cc
n:minimum	<BaF
n:minsten	Z<7R
n:mit	Y1)W
n:moin	M:5b
n:moment	?LK_
n:momento	5IDl
n:more	V;BZ
n:muss	cEEA
n:must	G7?h
n:más	645}
n:máximo	@C@g
n:mínimo	WBa=
n:na	B:VV
n:nach	9]6P
n:net	Ak2;
n:nicht	iG<C
n:no	j30F
n:noch	:=4s
n:nog	.d*P
n:non	FW3Z
n:not	Z]@@
n:notice	i;7@
n:nous	_I:I
n:nuevo	GJEc
n:nur	=;_N
n:o	fFFE
n:of	A<aO
n:ogni	<G0u
n:om	@Y2V
n:on	(=&~
n:once	K>Hg
n:ons	Z=_<
n:ook	@C@i
n:op	<>U]
n:opzeggen	dA@?
n:opzegtermijn	R87V
n:otro	)C7|
n:ou	;:Ao
n:over	CO1g
n:overeenkomst	<KbE
n:pagamento	FlA4
n:paid	IcBB
n:par	Z*=c
n:para	Q<1g
n:parviendra	D?Ih
n:pas	RC?V
n:pasado	H@Je
n:payable	HsD,
n:pec	oGB5
n:pendant	<7Cl
n:per	S)SS
n:period	?NI]
n:periodo	<DUR
n:più	:U-c
n:plan	?HGa
n:plazo	6Jm;
n:please	RqE-
n:plus	R47a
n:poi	6ICm
n:por	32Uc
n:pour	?7[V
n:preaviso	e?C>
n:preavviso	SA7X
n:primero	HBAf
n:prorroga	IK;a
n:prorrogado	EMBd
n:préavi	v:*4
n:prévenir	5GDm
n:périod	9IN^
n:que	_05T
n:queda	;E@n
n:raccomandata	iKI8
n:rate	VC@V
n:reclami	J?Fa
n:reconduction	<ECi
n:reconduit	HK:f
n:renew	?I9p
n:renouvelé	[M<P
n:renovado	?NDf
n:rent	BJ@j
n:renueva	>K8k
n:repart	>J5p
n:report	D>Kf
n:resta	EH=j
n:rinnova	9M:m
n:rinnovo	DI=b
n:roll	8K4q
n:régler	IgL7
n:résiliation	oDB2
n:sagt	eLJ<
n:salvo	eLL:
n:sans	@RLX
n:sauf	dECD
n:schriftelijk	e6GO
n:se	'FLl
n:seit	FAAj
n:sera	7=5t
n:si	=6Nd
n:sich	0H4{
n:sie	ZH0S
n:sigue	BJ7k
n:sind	<W0Y
n:solito	DBFf
n:somme	MaLA
n:sont	<XBR
n:sous	<V;W
n:spese	?ZCR
n:stilzwijgend	5K3u
n:su	5BXY
n:successive	;K8n
n:sur	FKEc
n:take	A8@p
n:te	Pe6B
n:telken	-E+~
n:term	'Om8
n:termijn	b?SD
n:terminat	dMM=
n:termine	Ka2L
n:than	N<;d
n:the	X/EV
n:then	QF2e
n:tiene	9L=d
n:time	:IDi
n:to	MR,Z
n:tot	K7:g
n:tous	K?Dh
n:tout	<ABi
n:trascorsi	D3@q
n:tu	WCh7
n:twelve	@IYN
n:tácitamente	EM;i
n:uiterlijk	bD?E
n:um	/X:f
n:un	^TJ@
n:una	W1VL
n:unas	GFEa
n:und	dZ->
n:unles	zBH%
n:unpaid	IE=h
n:uns	o:B<
n:upon	MG@]
n:us	^<>Q
n:uw	>>Gf
n:va	PI0^
n:vale	56]K
n:vanaf	?IBd
n:vanno	C=>n
n:vast	?DaD
n:vengono	GABg
n:verlängert	6J<p
n:verlängerung	;HCi
n:vertrag	5AbG
n:vez	A9Dp
n:vincolo	?IPW
n:voor	F7[N
n:vos	C@Eh
n:votre	.GTV
n:we	f28D
n:weer	9C2u
n:weitere	;HCj
n:wel	aEFD
n:wer	dCAD
n:werden	F2Hm
n:which	7HXV
n:wie	;A5q
n:wieder	FA;f
n:wij	>1>p
n:will	:FCj
n:wir	K%9l
n:wird	Q,Y^
n:with	8CQe
n:within	;W<Y
n:worden	@C<k
n:wordt	2SbK
n:writ	l>I:
n:wurde	8FcE
n:ya	9H<l
n:you	M.aT
n:your	Y-c?
n:zijn	V^@F
n:zit	AF=k
n:¤	7W"k
n:à	Nh@C
n:è	+0Tk
p:!	*-a[
p:#	CaFO
p:%	*MGa
p:.	HDGf
p::	QT=U
p:;	,>5|
p:?	g"4_
p:a	I<ZU
p:aangegaan	TK;Y
p:ab	BL@d
p:ablauf	GG7c
p:abo	P@WQ
p:abonnement	?IaL
p:about	V=_B
p:accident	EF=h
p:account	A=Ob
p:advance	E=Dj
p:af	N>=c
p:afschrijv	K=Le
p:after	J9I^
p:alla	F5>n
p:alle	R;NR
p:almeno	H;Gg
p:als	=WUK
p:also	ICFb
p:altro	XH>P
p:an	;2Km
p:anche	;M<g
p:and	M@F^
p:anno	eF@>
p:annual	BILb
p:année	jZ:;
p:another	hDI<
p:ante	=.<w
p:antelación	=FGk
p:anual	WU:H
p:anualidad	<@Gj
p:any	2L:j
p:app	Z;9Y
p:apply	CKGd
p:arrive	M>6e
p:art	S+Gb
p:artikel	L3Sg
p:artículo	I=XT
p:ascensor	XV1Y
p:assicurazione	K>9k
p:au	JQ0]
p:auch	7=Gm
p:auf	:2^[
p:auszug	LSb9
p:auto	WY;F
p:automatically	bID@
p:automatico	h78I
p:aux	LYb;
p:avant	8?6v
p:avanti	jLM4
p:avec	9[SG
p:avez	H;Bi
p:avis	J;P^
p:año	a:6T
p:b	G;SX
p:back	:A_H
p:bail	JF<]
p:baja	7EBo
p:balance	B/T^
p:banco	JB<c
p:bank	<DHj
p:barca	K]_:
p:basta	<HVT
p:be	,CSc
p:before	+>6~
p:beginn	FEh:
p:beginnt	aJV@
p:bei	%J;q
p:beide	M<Id
p:beitrag	fI@=
p:bent	G<Hj
p:bescheid	?E>i
p:betaalt	?R=X
p:betal	]X7D
p:betalen	;Q>Y
p:betrag	GaFC
p:bien	E=Hf
p:bij	%-a^
p:bitte	@N4c
p:bleibt	jQD5
p:blijven	T]_7
p:bonjour	]0i3
p:brauchen	8DHk
p:buiten	?@hG
p:by	V7VN
p:c	Y7QN
p:c'est	OX@N
p:cada	]?CP
p:caduca	?EUY
p:caldaia	LB;a
p:call	<LZO
p:can	:<Jf
p:can't	ILFa
p:canone	@ABl
p:capital	@=_G
p:card	8DaE
p:carga	8;bG
p:cargo	^f49
p:carri	cXI;
p:carta	Q;Eg
p:carte	VOd8
p:cas	B>Bn
p:casa	:A=m
p:caso	D@QX
p:ce	9HFd
p:cette	=-<x
p:chaque	W=IY
p:charg	8BWX
p:charge	GJDc
p:che	^/SG
p:chf	>pD9
p:chi	T5>]
p:chèque	G[@L
p:claim	@8Io
p:cliente	e45J
p:clos	RJ>Z
p:como	N:H^
p:compte	6@6r
p:compter	Ca6H
p:comune	;BgH
p:con	M:L[
p:conclu	RJ9]
p:condizioni	OD?a
p:contract	A=jD
p:contrat	k/@B
p:contrato	U<TK
p:contratto	R6OR
p:correo	U]<D
p:corte	H??h
p:courrier	9EQa
p:court	]L<N
p:cover	MGCb
p:cualquier	>a=O
p:cuenta	GF:f
p:cuota	a:6O
p:customer	S@2i
p:d	T<UM
p:d'année	kJI3
p:da	^Y,E
p:daarna	f</G
p:dag	=@9r
p:dal	7IcK
p:dalla	P:Ai
p:dalle	MT<a
p:dan	GG)h
p:danach	cGHB
p:dann	]9;L
p:das	<DaP
p:dat	dN=G
p:date	;n+D
p:day	7?Bm
p:days	BDAm
p:dear	FDdA
p:debit	8IKj
p:dei	H7Q]
p:del	J[,Z
p:dem	975y
p:demeure	?XDO
p:den	d9SE
p:depui	GGEc
p:derzeit	iJK7
p:des	37Xf
p:descuento	<?YX
p:desde	<O&f
p:despué	3a8^
p:deux	Y9UL
p:deve	LH8b
p:deze	KX3S
p:di	@IQX
p:die	Ta7K
p:dies	>a@M
p:direct	8GIl
p:dit	_N7N
p:do	ES6[
p:doen	Sb>@
p:does	CLDc
p:doet	E<Bk
p:domain	NaGB
p:don't	V];F
p:dont	M=:g
p:door	a;MM
p:dopo	I4+m
p:dos	Dd;J
p:due	.b;T
p:dura	aR?E
p:durata	O@[J
p:dus	8XYQ
p:duur	>KUV
p:duurt	<FYX
p:délai	>^3P
p:día	?8YV
p:e	aL@J
p:een	H@8h
p:eens	89^^
p:eerder	3Y7c
p:eerste	K;=g
p:efecto	:E[^
p:ein	@?,q
p:einddatum	5<=p
p:einde	BLBf
p:einen	A8@q
p:einer	?7As
p:elle	]7MO
p:ende	H.YW
p:endet	?KPa
p:ends	:IEk
p:ensuite	_>DH
p:entro	/&Ax
p:equipo	Q8LZ
p:er	OgP<
p:era	F?Ai
p:erstellt	ECAg
p:es	7[?[
p:escrito	BJHd
p:essere	F?Cf
p:est	U;RQ
p:está	a9=K
p:et	H@TX
p:euro	Rob)
p:every	G@Hb
p:example	C[8X
p:expir	MC?a
p:f	WD=]
p:facture	;WAZ
p:facturé	Q=JZ
p:factuur	^U@C
p:faire	[:KN
p:fatta	@AHa
p:faut	Ja@L
p:fecha	0.aV
p:fee	;N;^
p:fest	bUK>
p:fin	Z9=V
p:finisce	_Ja8
p:fixed	8@?l
p:fois	K7dC
p:formule	[E5T
p:fr	@a^6
p:frau	85_P
p:frist	=5Va
p:full	?BWX
p:fällig	PA?a
p:für	Q]/L
p:gaan	aL?O
p:garantie	>=:n
p:garantía	D8Bm
p:gas	;@;m
p:gebühr	1ZAV
p:gegen	A6?p
p:geht	?_:W
p:gekündigt	@OEY
p:geld	QI<^
p:gentile	X??[
p:genügt	HCIe
p:geschlossen	PI9_
p:gezahlt	@CGc
p:gilt	@ZWF
p:give	;FHh
p:già	[A1]
p:gli	@6>p
p:go	;=Rb
p:goed	B<Ha
p:goes	W;^@
p:good	NJ:d
p:gracia	W;JV
p:grati	?>ST
p:grazie	KV?T
p:h	/EHo
p:ha	lT-<
p:haben	<0[Y
p:hace	Wd3>
p:hallo	B9@k
p:has	[M3N
p:hasta	W(0e
p:hat	;<aQ
p:have	?cAL
p:hay	E=Cc
p:hebt	<Q[H
p:heeft	9Oh>
p:hello	A:Fa
p:het	HJ0i
p:hoeft	[?ER
p:hora	<BFk
p:huur	>G?f
p:hábil	JCGc
p:i	6XSP
p:i'm	>W2^
p:ich	Y@;Z
p:if	XJ/Q
p:ihnen	NN8X
p:ihr	Y.aD
p:ihre	aWM@
p:ihrer	OaH@
p:il	?XLU
p:im	_1CP
p:in	O?H[
p:inachtnem	:LGh
p:includ	7CGq
p:indeterminato	?HJc
p:información	F@OZ
p:innerhalb	8[;T
p:instruction	LB?a
p:interest	>TC[
p:is	BP=a
p:ist	R@9^
p:iva	GiD9
p:ja	>A4o
p:jaar	WL7T
p:jahr	baD8
p:janvier	N8bK
p:jeden	CB>k
p:jeweil	kaJ/
p:jullie	]J?L
p:jusqu'au	F9Dc
p:jährlich	fHV5
p:kan	D6Ka
p:kann	E>>k
p:karte	HA:f
p:keep	aF5J
p:keer	IaKB
p:kein	aJIB
p:keine	U>;T
p:kleine	L^2R
p:know	bD9D
p:kosten	ER7X
p:krijgt	[R8R
p:kunt	6R2f
p:kündigung	Q@GZ
p:l'abbonamento	cKBA
p:l'anno	WC=]
p:l'avance	GF@h
p:laat	Ga<K
p:lang	FD7n
p:las	S65a
p:later	>46w
p:laufende	4DaE
p:laufzeit	J@cD
p:lease	aFZ<
p:least	DKAg
p:legal	GG;i
p:lei	_E:J
p:let	aB>B
p:letter	BdSA
p:lettre	D?Ck
p:lid	baH9
p:liever	kL=A
p:like	/>Ko
p:list	RA;Z
p:lo	Hg)L
p:local	N6RZ
p:loopt	T<3V
p:lopende	QK=Y
p:los	:)Ct
p:läuft	Y6:T
p:m	=OVU
p:ma	C;'y
p:maand	Ra2O
p:maar	7_8Q
p:mag	7=aO
p:mail	C9VW
p:mancanza	:6>s
p:mando	MT<U
p:mantenimiento	bMH@
p:mañana	;CHj
p:me	e9)G
p:meer	I)Le
p:melden	TX;J
p:mensual	NaAB
p:merci	[>NM
p:mes	VaX7
p:mese	X>BV
p:met	F(_V
p:meter	DaJF
p:mijn	EDAf
p:mindestlaufzeit	Z:FP
p:minimum	T@HR
p:mise	8VTK
p:mit	7:<u
p:modem	_G=F
p:moet	GB?g
p:mogen	6GAn
p:moin	D8@q
p:mois	9DRa
p:moment	0V@e
p:mon	HIGa
p:monsieur	DaU@
p:month	]5KH
p:more	Y>QI
p:muss	DH=j
p:must	;C@o
p:muy	=>WW
p:más	l]I4
p:möchte	:MKg
p:müssen	H:;i
p:n'avez	O@C^
p:na	C=Ie
p:naar	O[a>
p:nach	IW;S
p:nada	f>;D
p:natural	BX5T
p:nel	EE<g
p:neu	dRB;
p:new	A*Pm
p:next	Q>D[
p:nicht	LN(^
p:niet	aX(I
p:nieuwe	haG3
p:niks	dHX8
p:no	;LL]
p:noch	0EaQ
p:nog	1^XE
p:noi	^8DK
p:non	K-L^
p:nos	KD7a
p:nostro	B@:i
p:not	.IFp
p:nota	0aIP
p:notice	:DBn
p:notre	BeI@
p:nous	SZW;
p:nu	nF;A
p:nulla	>J;h
p:number	@C@m
p:numero	;B^N
p:nur	Xa<E
p:o	%VUT
p:oder	X@?T
p:of	?GVY
p:off	,RaP
p:offerta	7KFi
p:oficina	[a<@
p:ogni	DBDf
p:ohne	]H;P
p:oltre	>a;G
p:on	^C?N
p:once	A@Na
p:only	;A5r
p:ons	M7WN
p:ont	_KX<
p:onze	GZa<
p:ook	ZM9O
p:op	M;Ga
p:opzeggen	7E3t
p:opzegtermijn	<A3s
p:or	LW5T
p:otro	q<54
p:ou	?NKZ
p:our	CS4a
p:over	^[>D
p:overeenkomst	aI1S
p:p	V6;c
p:pagamento	@?Fl
p:pago	@YHM
p:paid	<;^L
p:paiement	K=Gh
p:para	S4HX
p:part	aQKB
p:partir	B>_K
p:pas	NaOA
p:pass	;FEh
p:passe	J>PY
p:passé	<HKf
p:pay	7=TZ
p:payable	GU?V
p:payment	?T?X
p:payé	IdQ:
p:pec	HCFg
p:per	I>Cd
p:period	Q;9^
p:petit	JKl5
p:peut	@FDi
p:piano	:EaR
p:pièc	W?A]
p:più	2ITY
p:place	P?NU
p:plan	U6[G
p:plazo	X3;_
p:please	?DCj
p:plus	R,TU
p:poi	gW>8
p:policy	;A<q
p:polizza	I;^K
p:por	jSA8
p:posto	RXa>
p:preaviso	/BUa
p:preavviso	D>Gb
p:preisgarantie	]>QD
p:premium	IPd;
p:presente	OR2_
p:prezzo	<IW_
p:pric	GGMa
p:price	=HIg
p:prima	4GX[
p:prime	9XVK
p:primera	GCDc
p:print	DHFa
p:prix	C>XZ
p:prorroga	bA>D
p:prélèvement	X;TL
p:próximo	EW=X
p:puede	>6;t
p:puis	a@GK
p:put	BG=i
p:può	87YW
p:période	^@>M
p:póliza	ZF9O
p:quando	8@^P
p:queda	;QJX
p:quello	dDEC
p:question	a@EM
p:qui	8aUD
p:quindi	aBPC
p:r	>DId
p:rappel	GdP>
p:rata	E^@J
p:rate	M:PX
p:read	BGEc
p:recesso	@AKa
p:recibo	JU6W
p:recommandée	EKEb
p:reconduction	H<?d
p:reconduit	_G?K
p:regola	FF>g
p:reken	aN=G
p:relance	MbGB
p:remplacement	EABe
p:renew	2A<x
p:rent	OA>a
p:rental	C?Oa
p:renueva	bGBD
p:resta	AM8e
p:reste	.[=a
p:restez	A]8X
p:retard	N<Le
p:return	Y?AR
p:rien	QV:V
p:ring	JKFb
p:rinnova	fD>?
p:rinnovo	ZA7U
p:rinuncia	ECHe
p:rond	?DSa
p:runs	aHHD
p:réception	CbQ?
p:réclamation	CJGd
p:s	S:7d
p:sale	@UYI
p:salvo	D<Jk
p:samedi	Y>AV
p:sans	K-O_
p:sarà	=;=q
p:sauf	KT?V
p:scade	UG7R
p:scadenza	@;?k
p:schade	T<TO
p:schreiben	CBAi
p:schriftelijk	WG?W
p:schrijven	<EEf
p:se	SF?X
p:season	ML:h
p:sein	CH@i
p:sera	O2PU
p:serve	AF>k
p:service	P>^G
p:servicio	Ma?F
p:should	CA@h
p:sich	hY@6
p:sie	8"D}
p:siempre	W@LO
p:sigue	a6RJ
p:siguiente	]4a;
p:sin	I74j
p:sind	GYd@
p:siniestro	]8BY
p:so	a_A>
p:sola	mKP4
p:solde	H<Kf
p:solo	EVa?
p:son	N<If
p:sono	XfS6
p:sonst	;MSU
p:sont	R.9m
p:sous	?GBh
p:spese	6lL<
p:spätesten	E<Gi
p:stand	ICb@
p:start	aEW?
p:statement	LDFc
p:still	>[TL
p:stoppen	@DZS
p:stopt	?AIh
p:sua	>E;k
p:sur	DI=d
p:t	=[.a
p:tard	>6Ir
p:tarde	D@Bj
p:tarif	7AQe
p:tarifa	6>Ke
p:tarjeta	JXa;
p:team	7:?q
p:tecnico	DGBg
p:tegen	I;aO
p:telken	gH>9
p:tempo	5AFm
p:ten	IGDa
p:tenant	KK<g
p:term	KcN@
p:terme	dFBA
p:termijn	?KCi
p:termine	a<FO
p:than	174~
p:that	98Jj
p:then	jQ?9
p:they	]A9H
p:this	J6>a
p:through	HaCD
p:ti	_T<Q
p:tiene	P?Bc
p:todo	>TEW
p:tot	QV<P
p:total	Gl-?
p:totale	ES=U
p:toujour	^fD7
p:toute	@K<i
p:transferencia	?a8Q
p:tu	a5a7
p:tácitamente	UC>V
p:término	X==W
p:ufficio	GBEb
p:uhr	D2Hj
p:un	G(3{
p:unbestimmte	P;M]
p:und	aP(M
p:under	LV=T
p:une	E:^T
p:unit	M@7e
p:uns	MF2a
p:up	X5^C
p:us	R58Z
p:use	IIAa
p:usted	<49~
p:uur	>R(l
p:uw	=BVX
p:v	=49s
p:va	Y:AS
p:valable	9GJj
p:van	GM8d
p:vanaf	;3Cq
p:vanzelf	aIFC
p:vast	a?X>
p:vencimiento	R><d
p:venerdì	b?EH
p:verlengd	WF?R
p:verlängert	gFJ;
p:vertrag	aODD
p:verzeker	S9Df
p:vez	K;9i
p:vigencia	GABb
p:vigente	dD;F
p:virement	N;M]
p:visit	RG;Y
p:visite	V>GW
p:vivienda	DFCe
p:vom	ZaN@
p:von	YU_7
p:voor	Qd8G
p:vooraf	GCKb
p:voorwaarden	:<Pf
p:vor	;QK^
p:vorher	?;Bn
p:votre	YNa?
p:vous	:RPV
p:waarde	IA<j
p:want	CT>Z
p:was	R8;]
p:we	dPJD
p:week	IL1p
p:weer	9DAn
p:weg	^:CS
p:weiter	U1CX
p:weitere	a>CV
p:werden	>W;T
p:werkdagen	C<<l
p:weten	>@Q[
p:what	Ed<D
p:when	@CS]
p:where	CIGc
p:which	_F>J
p:wieder	e6GG
p:wij	Ia2K
p:wil	BF9l
p:will	;7UY
p:wish	JJGa
p:with	+PQ[
p:within	8R;e
p:without	[??U
p:won't	;BR[
p:worden	ZZM@
p:wordt	bV0E
p:work	9:1}
p:woz	LDIa
p:writ	JJEb
p:write	3DHp
p:written	@JGc
p:wurde	OB>^
p:x	H:?i
p:y	PU?P
p:ya	=0>q
p:year	]?MJ
p:you	9QM]
p:your	I>YS
p:ze	9CCl
p:zelf	7R;d
p:zijn	2T6]
p:zit	RD>Z
p:zonder	^gE3
p:zu	Lf?E
p:zum	A2Nh
p:zur	aREE
p:¤	:dKH
p:º	aL;P
p:è	eF<F
p:échéance	^@1S
p:écrit	KGGa
p:été	aU[6
p:être	E=VZ
p:über	CIgA
s:# #	2MDa
s:# :	NN;]
s:# a	8Qg>
s:# days	FFGe
s:# de	7[aC
s:# der	?a?N
s:# die	D=gB
s:# for	JFAb
s:# il	@RCT
s:# in	I>8n
s:# klachten	MBIa
s:# la	4VJa
s:# le	>aX?
s:# les	KaFB
s:# per	GB2s
s:# term	?[EM
s:# your	B5Oa
s:# {x}	<TFS
s:# ¤	>A:g
s:# à	EbCC
s:# ⏎	5a5[
s:% .	D@YO
s:. #	WB3Z
s:. a	a[5H
s:. are	=YGT
s:. art	>7bI
s:. cas	CDKd
s:. caso	T8;g
s:. chi	7F9p
s:. contract	7FWR
s:. contrato	;JaJ
s:. contratto	FIj8
s:. dat	IeA?
s:. de	1JN_
s:. die	5@aW
s:. el	^/>N
s:. en	DAEd
s:. est	:HO]
s:. garanzia	IJ>g
s:. i	@>aL
s:. il	A<aU
s:. in	AR<a
s:. is	?NK]
s:. je	Mc9G
s:. krijgt	:_EN
s:. kunt	;LJi
s:. la	BaAJ
s:. law	@BEi
s:. le	6HCi
s:. lo	479y
s:. melden	EDKc
s:. no	WF@Q
s:. non	[aE;
s:. nouvell	IMBc
s:. per	gFF;
s:. reclami	L7Gm
s:. se	^84J
s:. sie	YW@G
s:. sind	AX@R
s:. su	NG=b
s:. term	;HYL
s:. the	[=XD
s:. u	=b:R
s:. votre	B?k8
s:. vous	Lhf.
s:. we	FB@a
s:. wer	RA@[
s:. wij	GVb>
s:. will	=<Go
s:. you	GW>V
s:. {x}	;D<o
s:. ¤	Ig<?
s:. ⏎	VZ5G
s:: .	VD2[
s:: con	;>?n
s:: de	7C_P
s:: entro	?7YX
s:: sous	IBGb
s:: {x}	I89i
s:: ⏎	CX?[
s:; la	:JAk
s:? het	Z1>X
s:a #	Hd@A
s:a de	@;Ra
s:a del	;@?k
s:a indeterminato	;MGe
s:a of	G<^I
s:a period	=VHV
s:a prórroga	hKH9
s:a que	iNM7
s:al .	L?HZ
s:am .	aFZ<
s:an .	CFaG
s:and a	IdQ<
s:another .	aJLB
s:are for	LH>f
s:art #	C=WX
s:at time	eJK;
s:au .	<;:q
s:au de	:J5i
s:be for	AMHd
s:be in	E<Ik
s:bis .	IF>_
s:bis kündigungsfrist	aJ=G
s:bis ⏎	P?[F
s:by at	cMM=
s:chf #	GkC5
s:cliente en	KGFc
s:con antelación	oIB2
s:con de	;LGj
s:contract on	EMDc
s:contrat {x}	aGBB
s:contratto durata	@KGb
s:dan met	aKHB
s:dan u	??XS
s:dans délai	<R>W
s:date {x}	FN@a
s:date ⏎	Fh9:
s:de #	@^ME
s:de .	?IO[
s:de al	E@Ih
s:de binnen	L=Ld
s:de con	E?TW
s:de el	O@XP
s:de en	aa;<
s:de is	<[?T
s:de part	aC:H
s:de se	D>VU
s:de van	@IdH
s:de wordt	;WaJ
s:de y	.GXg
s:del .	BN;]
s:del al	]H;M
s:del en	>IGh
s:der ist	@GR[
s:der und	eBI?
s:der wird	TbU:
s:des .	@JVW
s:des :	BFAf
s:di entro	HO@W
s:di in	dC>B
s:di non	BG:k
s:die beträgt	CEh<
s:die kann	8FKi
s:die von	9FCj
s:du :	7=Dg
s:du de	?BTZ
s:durata il	LMf;
s:een .	aXH=
s:een van	aB>L
s:eine von	UV_<
s:el .	#RXT
s:el con	V;[K
s:el de	>LMW
s:el del	dHO@
s:el no	bJJD
s:el podrá	>?Ij
s:el puede	eNN;
s:el que	;]XL
s:el se	@L[L
s:el y	BC>g
s:el ⏎	;4VY
s:en #	=YNI
s:en .	:F[O
s:en daarna	CL<d
s:en jusqu'au	CL?b
s:en plazo	8L3c
s:en {x}	7K@m
s:en ⏎	d<]:
s:ends {x}	aKAI
s:entro {x}	=ITU
s:er mit	aOO?
s:er sich	FLBa
s:est dans	L@Gd
s:est le	B@ZO
s:est par	9KP^
s:est pour	LGk5
s:for .	;LGh
s:for further	RH7a
s:for period	ANBf
s:for to	>D;o
s:for unles	jLL6
s:fr #	=j9;
s:ha di	CLaF
s:hasta {x}	A;7o
s:het .	=^=J
s:het binnen	1JDd
s:ihr läuft	ELHa
s:il a	AB5n
s:il di	/=>m
s:il e	fGM?
s:il in	UK_>
s:il per	@CYQ
s:il può	=BDl
s:il si	AKAe
s:il va	@VHV
s:il è	7^WP
s:in .	aT=@
s:in :	CDi;
s:in di	PS@S
s:in e	PIa?
s:in last	ECHe
s:in momento	0HFo
s:in not	aOMA
s:in within	D=Mj
s:inachtnem een	aMJ@
s:innerhalb {x}	AiC:
s:is .	Ya/@
s:is for	?C^M
s:is than	KCJa
s:is {x}	@a7J
s:it be	CLaD
s:it for	GMBe
s:jederzeit einer	/HJq
s:jeweil {x}	hML5
s:jusqu'au .	>IRa
s:la .	bJ5H
s:la :	V=DS
s:la al	@HJc
s:la de	2=_S
s:la del	<5Yf
s:la des	9==m
s:la di	?aY>
s:la en	/]?b
s:la in	ACcF
s:la le	PcA?
s:la no	b7BB
s:la per	:CRV
s:la è	<D<k
s:las se	:VJZ
s:laufzeit {x}	aH<C
s:le .	F1VU
s:le avec	2FDo
s:le et	SK6[
s:le la	KaFC
s:le peut	6GHl
s:le que	?FbG
s:le si	DDGe
s:le un	?d;A
s:le {x}	DF9g
s:les de	J:Fi
s:lo con	KI<a
s:lo in	@HHe
s:los de	G@=j
s:los se	EBDg
s:m ⏎	:GTd
s:may this	>KKb
s:met van	bH:F
s:must it	gKH<
s:must us	EJLa
s:ne pas	?=WT
s:nicht .	@DDj
s:nicht einer	kMH6
s:niet .	;SFa
s:niet met	G9Jk
s:non disdetto	hOI<
s:not .	EHGc
s:not than	aCCG
s:of #	JV>S
s:of .	>==s
s:on and	XH?X
s:op .	?>0m
s:op {x}	6=;v
s:op ⏎	b7UM
s:oponerse la	lML3
s:over factuur	M8Mi
s:par de	d@KF
s:par recommandée	dKE;
s:per .	7@/{
s:peut le	5IIk
s:please within	LfL;
s:poi avanti	aG>O
s:por con	cJD>
s:por de	Q@UO
s:por más	gKJ8
s:préavi de	XG=N
s:que de	cLDB
s:que el	B=ZP
s:renew successive	AM@f
s:renew you	mMH4
s:runs {x}	JI=b
s:salvo de	aMM@
s:sans de	HG>i
s:sauf donné	cKF?
s:se a	Z^Z8
s:se en	4*:~
s:se par	cD<H
s:se por	=AeR
s:se prorrogado	EMBd
s:se tous	L@Eg
s:sera pour	AJ>f
s:sera sous	KELa
s:si di	RL<Y
s:si entro	H:Gj
s:si per	@MaE
s:sich {x}	eIK<
s:sofern nicht	bLI@
s:su .	Y:=a
s:su es	Q[W<
s:successive of	;K8n
s:sur compte	A;@j
s:t {x}	8E=k
s:te .	VR9R
s:termina {x}	BH=d
s:thank for	LL@b
s:that you	<[KT
s:the for	>KAj
s:the has	jGS7
s:the may	9GHj
s:the period	K?VR
s:to about	>LKd
s:to and	?aBF
s:to for	4G:v
s:tot .	DJDa
s:tot met	=KAh
s:total #	?d'K
s:total ¤	JbE@
s:u binnen	HADc
s:u de	7JGh
s:u niet	V<?W
s:um {x}	cOO>
s:un de	_MR?
s:un di	ZP<I
s:un se	:>Ik
s:una de	]?b:
s:una parti	_NM@
s:und sich	aH:R
s:unles give	jMN6
s:unles party	bML>
s:uns .	DGJb
s:unter einer	bKL>
s:until .	9LIg
s:up {x}	@Hd@
s:uw .	aU8J
s:uw is	IF5k
s:valid {x}	6LFj
s:van .	EDCf
s:vanno entro	J?Ld
s:voor .	[Z@C
s:vous de	Cba9
s:vous la	3HHl
s:we'll you	CKCe
s:wenn nicht	Z]I>
s:wij u	EfC@
s:will you	AFGi
s:wordt voor	VKk1
s:write you	9YFV
s:y de	?[ZB
s:y el	<aWA
s:y prorroga	aMBF
s:year {x}	DJBf
s:year ⏎	@KAc
s:you a	F@Ci
s:your .	D=Ck
s:your for	KJ3o
s:your is	?:aJ
s:your runs	DMCf
s:zonder kosten	LbM>
s:zu .	*16~
s:zum und	dGF?
s:{x} #	Dd[>
s:{x} .	^??T
s:{x} :	Z@:Z
s:{x} a	]BY>
s:{x} aprè	FI?d
s:{x} aviso	kGG5
s:{x} daarna	=C=h
s:{x} danach	8?YS
s:{x} de	;@aY
s:{x} durata	BFd<
s:{x} en	?>1t
s:{x} ende	BK>h
s:{x} er	aKBI
s:{x} het	:ETZ
s:{x} il	*SCo
s:{x} in	=I<h
s:{x} is	OF9c
s:{x} kündigungsfrist	fE?;
s:{x} la	7OX[
s:{x} le	>[A]
s:{x} les	G?Ah
s:{x} opzeggen	mII2
s:{x} que	UG:Y
s:{x} renew	ZJ<S
s:{x} roll	TJ6^
s:{x} se	ME5^
s:{x} si	^<<K
s:{x} the	WA+_
s:{x} then	CNIa
s:{x} u	I2S^
s:{x} una	DJg:
s:{x} uw	LY>O
s:{x} vous	8E6p
s:{x} we	=EJc
s:{x} wordt	_J;K
s:{x} you	FHCa
s:{x} {x}	a1"d
s:{x} à	CI@e
s:¤ .	>RaH
s:¤ for	DEBg
s:¤ if	JbFB
s:¤ is	JaJA
s:¤ per	@?7k
s:¤ ⏎	<bCE
s:à de	[a;>
s:à le	CLCb
s:à moment	+BBs
s:à pendant	C>@g
s:è da	8E9n
s:è per	:JNc
s:échéance {x}	FJEa
s:être dans	M>Nc
s:⏎ #	=a@H
s:⏎ .	2Tf?
s:⏎ are	JBDe
s:⏎ de	fa38
s:⏎ der	>6Zj
s:⏎ di	aZD=
s:⏎ en	E@@g
s:⏎ il	]9HJ
s:⏎ in	?EZT
s:⏎ innerhalb	LBJa
s:⏎ invitiamo	NfK9
s:⏎ is	FV?Q
s:⏎ kunt	AFFb
s:⏎ la	]B5P
s:⏎ must	Z_H=
s:⏎ no	>YCP
s:⏎ obra	ICBb
s:⏎ per	?COX
s:⏎ que	WK8X
s:⏎ term	EJg6
s:⏎ the	AFOa
s:⏎ u	J?Ce
s:⏎ you	FW9W
s:⏎ {x}	8VIR
s:⏎ ¤	IgF:
s:⏎ à	c_97
t:# # #	R5ZU
t:# # ⏎	>b6N
t:# % ⏎	H>Bb
t:# . de	EVb=
t:# . le	C:U[
t:# . ⏎	@CQ]
t:# durata .	LMf;
t:# eur ⏎	<eQC
t:# euro .	P[];
t:# ¤ .	UP<U
t:# ¤ ⏎	?^.T
t:. # :	BSc?
t:. # die	CJbA
t:. # il	F?Hd
t:. # ⏎	@gB:
t:. der vertrag	^HS@
t:. el contrato	;JaJ
t:. en cas	CDKd
t:. il contratto	FIj8
t:. il se	cMFA
t:. in caso	IEDd
t:. sans nouvell	IMBc
t:. si el	PD@Z
t:. we will	F=Lh
t:. you must	bNIA
t:. ⏎ #	V/&f
t:. ⏎ art	>7bI
t:. ⏎ i	BCBk
t:. ⏎ il	?:Ph
t:. ⏎ la	6aHH
t:. ⏎ le	1ULa
t:. ⏎ se	Q98V
t:. ⏎ si	ABEj
t:. ⏎ the	^>Z?
t:. ⏎ votre	DAc@
t:. ⏎ vous	Dak,
t:. ⏎ we	CKGa
t:: {x} .	LG>_
t:: ¤ #	^=CX
t:? laat het	U=HV
t:a la prórroga	hKH9
t:a meno que	iNM7
t:a tempo indeterminato	;MGe
t:a term of	HIe=
t:and renew for	XJ>T
t:art . #	C=WX
t:at a time	iJK6
t:bis {x} .	IF>_
t:bis {x} kündigungsfrist	aJ=G
t:bis {x} ⏎	P?[F
t:chf # #	GkC5
t:con preavviso di	JH;^
t:con una antelación	oIB2
t:con {x} de	DMIa
t:contract ends on	EMDc
t:dans un délai	?O@Y
t:de las part	aKEC
t:de votre part	TE>Y
t:del {x} al	]H;M
t:durata . il	LMf;
t:een termijn van	h@;G
t:el plazo de	DS<V
t:el {x} .	)/ZZ
t:el {x} y	KD?_
t:el {x} ⏎	;4VY
t:en cas de	;6Br
t:en cour jusqu'au	CN@a
t:en el plazo	DS<V
t:en met {x}	7K@m
t:en un plazo	=6>r
t:ends on {x}	aKAI
t:entro il {x}	=ITU
t:for a further	RH7a
t:for successive period	ANBf
t:for up to	KFDe
t:for {x} .	@NMa
t:for {x} unles	jLL6
t:fr . #	=j9;
t:ha durata di	CLaF
t:hasta el {x}	1=;p
t:il {x} e	fGM?
t:in caso di	B?Bf
t:in qualsiasi momento	9JHg
t:in the last	FGLa
t:in writ not	aOMA
t:in writ within	D=Mj
t:inachtnem van een	aMJ@
t:innerhalb von {x}	AiC:
t:is more than	KCJa
t:is renew for	CLDe
t:jederzeit mit einer	/HJq
t:jeweil um {x}	hML5
t:jusqu'au {x} .	>IRa
t:laufzeit bis {x}	aH<C
t:le contrat est	VL[@
t:le délai de	UJ:T
t:le préavi est	XG=N
t:le {x} .	F6[N
t:le {x} et	SK6[
t:le {x} pour	FJd=
t:met inachtnem van	bH:F
t:nicht mit einer	kMJ6
t:niet eens met	I=Lg
t:not less than	hKJ:
t:of ¤ #	JV>S
t:on {x} and	YH?W
t:op {x} .	@?3j
t:oponerse a la	lML3
t:par lettre recommandée	dKE;
t:please pay within	MaL?
t:poi va avanti	aG>O
t:por {x} más	gKJ8
t:préavi est de	XG=N
t:renew for successive	AM@f
t:runs to {x}	?MJc
t:sans nouvell de	IMBc
t:se prorroga por	YJ<S
t:si rinnova di	VM?S
t:sich um {x}	eIK<
t:successive period of	@L=h
t:sur votre compte	A;@j
t:t m {x}	8E=k
t:termina el {x}	CHAb
t:thank you for	LL@b
t:to you about	>MLc
t:tot en met	=KAh
t:tot {x} .	DJDa
t:total ¤ #	?a'S
t:um jeweil {x}	cOO>
t:un délai de	[S@I
t:un plazo de	LR4X
t:una delle parti	_NM@
t:unles either party	bML>
t:unles you give	jMN6
t:unter einhaltung einer	cLL=
t:until {x} .	9LIg
t:up on {x}	DLd=
t:valid until {x}	>NFe
t:van ¤ #	JU6[
t:wenn er nicht	Z?JQ
t:write to you	9YFV
t:y se prorroga	aMBF
t:year . ⏎	@KAc
t:your membership runs	FMDc
t:{x} . #	5>Xa
t:{x} . daarna	MG@Z
t:{x} . der	CMFa
t:{x} . en	CGMa
t:{x} . il	9FGg
t:{x} . la	4F]W
t:{x} . les	IBCf
t:{x} . si	H>Ea
t:{x} . then	CNIa
t:{x} . ⏎	N>OW
t:{x} al {x}	[H:P
t:{x} and is	RJ=a
t:{x} and renew	[J>Q
t:{x} en wordt	[L;N
t:{x} y se	aJ@J
t:{x} {x} #	>X?a
t:{x} ⏎ kündigungsfrist	eF?<
t:¤ # .	OLaD
t:¤ # for	DEBg
t:¤ # if	JbFB
t:¤ # is	JaJA
t:¤ # per	@?7k
t:¤ # {x}	B7Nd
t:¤ # ⏎	<[AM
t:¤ . ⏎	I_R@
t:à défaut de	UeM7
t:à tout moment	+BBs
t:⏎ art .	8MZN
t:⏎ la invitiamo	NfK9
t:⏎ zahlbar innerhalb	LBJa
t:⏎ ¤ #	HU:S
unit:day	Kw"U
unit:month	X"gS
unit:week	k2.X
unit:year	"(d~
w:!	D%,|
w:#	;OTW
w:%	7>@l
w:.	HBJf
w:;	?ET[
w:aan	<WFW
w:aangegaan	GLi7
w:aangetekend	i6=M
w:aangetekende	XG?O
w:ab	=e4L
w:ablauf	^7EQ
w:abo	W@UJ
w:abonnement	<>[L
w:abono	DCLc
w:about	D2?o
w:abzug	MeF<
w:acuerdo	W?CZ
w:afbetalingsplan	@DCi
w:after	?S1e
w:agence	J:;g
w:agreement	LKf=
w:ahead	a=:I
w:ahí	?BYU
w:al	NT<V
w:algemene	F;aR
w:alguna	_@@L
w:all	::_H
w:alle	P7/n
w:alleen	hJ<A
w:allow	6Y9S
w:almeno	S@BW
w:alor	81_L
w:als	a)<a
w:also	<JUY
w:altrimenti	1aDS
w:altro	]KU@
w:am	?KaL
w:amount	LdK<
w:anche	YA.[
w:ancora	OD;a
w:ander	P;NV
w:anno	mMW/
w:annuo	II5k
w:année	WU_8
w:another	MG0d
w:answer	IAJa
w:ante	T"&d
w:antelación	Y@NL
w:anticipación	O@CX
w:anualidad	kMD6
w:any	MC<_
w:app	aDX?
w:appeal	MAKb
w:apply	>FEh
w:aprè	0T"j
w:are	OX'W
w:arrendamiento	[Ja;
w:arrendatario	[@@M
w:arriva	E?L_
w:arrive	AJf;
w:article	;NIb
w:as	[D7S
w:ascensor	IC?f
w:assureur	KKCb
w:así	U;0a
w:attention	Z:VG
w:attiron	a<WC
w:auch	HfT:
w:auf	ZVX<
w:aufhören	aKHC
w:auszug	V@LS
w:auto	B>S[
w:automatisch	NK:b
w:automática	GGAa
w:aux	B90t
w:avant	V,9a
w:avanti	dFS@
w:avez	8MYN
w:avis	_#DS
w:avisa	AJIa
w:aviso	g.1H
w:avviso	6BFn
w:año	a=XF
w:b	bILF
w:back	779x
w:bailleur	<HCh
w:baja	aPS>
w:balance	FLAa
w:banco	5Q2f
w:bank	@?Am
w:basta	N^l-
w:bastano	aE>E
w:because	YFa?
w:bedrag	CV7T
w:been	JA+q
w:before	N@=]
w:begleichen	KiL7
w:behouden	WL?U
w:bei	P=,d
w:beiliegendem	NbM=
w:beim	E@RZ
w:bent	7=Nf
w:bericht	7G>l
w:berth	TKa@
w:bescheid	aJKE
w:beschwerden	I<Mg
w:betaal	NfN:
w:betaalt	@iIC
w:betalen	@ZBK
w:betrag	<fEA
w:beträgt	ADf?
w:bewaar	=C8q
w:bezorgd	LgN9
w:bezwaar	L2Lo
w:bij	NL@X
w:bijna	?Ee>
w:bill	CaBI
w:binnen	1_.W
w:bisogno	FGe?
w:bitte	GI9^
w:bleibt	C@6m
w:blijft	8;4u
w:blijven	B?;o
w:bond	B8aE
w:box	[[R>
w:brauchen	dA?@
w:brief	p[K.
w:but	>Y=V
w:cada	C=Jb
w:calendario	]a?:
w:call	N?Ba
w:can	V=PO
w:canone	L;2n
w:car	_B<K
w:card	DIaD
w:carencia	CC3n
w:carry	=FU[
w:carta	iD?>
w:carte	9F2g
w:cas	@,Fn
w:casa	6:8t
w:caso	O*1i
w:ce	Mj-H
w:celle	REd<
w:certificada	g<G<
w:certificat	GG=i
w:certificato	HG4o
w:cessazione	I<N_
w:change	GDDc
w:changer	WF?Z
w:chaque	aQO@
w:charg	CB=l
w:charge	P?ZN
w:check	CB?m
w:chi	]Q@I
w:chiedere	H:Cl
w:chiusura	LBDf
w:ci	QaL?
w:cierre	eC@@
w:cirugía	GD8i
w:claim	B=9s
w:client	S>+g
w:cliente	3:Io
w:clos	?J[N
w:close	aAGI
w:cobertura	9U5]
w:code	9PEc
w:come	C4bL
w:complaint	J?Jg
w:completion	RlI4
w:compte	aQ;I
w:compter	=OMW
w:comptez	E=@k
w:comunica	]Ga9
w:conclu	JIf?
w:condition	[XR<
w:congé	i?K<
w:conservé	??=k
w:consommation	:JGh
w:contester	J8Ck
w:continu	aHc5
w:conto	W?8]
w:contract	ZLd6
w:contrario	]T<J
w:contrato	E6ZT
w:contratto	LLe>
w:copertura	X?=W
w:correo	UBg4
w:corte	H4Il
w:costo	G<:k
w:così	LL?^
w:cover	<=Q^
w:cualquier	4YBa
w:cuando	BDCd
w:cuenta	HK:]
w:cumple	OGa@
w:cuota	>1=v
w:current	W@LR
w:customer	QC;^
w:d	JO5^
w:d'année	ZM_;
w:d'avance	cBZ9
w:da	2_GZ
w:dabei	9HWQ
w:dag	aQU<
w:dal	3NKa
w:dalla	B]:P
w:damage	KBKb
w:damit	F2Za
w:dan	F9Na
w:danach	8QZQ
w:data	PZa6
w:daten	C=Hh
w:dato	F;Cm
w:davon	PK@Y
w:day	ND<_
w:debe	eV]0
w:deberá	H:@e
w:della	Ma<P
w:delle	O:A_
w:demande	PB4]
w:demeure	JlB:
w:den	jR=@
w:dentro	Da@L
w:denuncia	KL;Z
w:deposit	E>Hf
w:deposito	HF?d
w:depui	A60w
w:depósito	YaL=
w:derecho	:X>U
w:derzeit	?DaF
w:des	KJ1c
w:descuento	A^8P
w:desde	9]JK
w:desistir	HLCa
w:despué	2/Er
w:deuda	J??f
w:deux	Q57k
w:devuelve	K<Ki
w:deze	:tR/
w:dice	[E2W
w:die	J/Ih
w:diefstal	A;Dk
w:dies	9XDQ
w:diritto	K58h
w:disdetta	bHR=
w:dispone	Ej>9
w:dispose	H<Fh
w:disposez	?^AM
w:dit	>H=d
w:do	fD3B
w:doce	MIe:
w:document	GFEf
w:doen	@81r
w:doet	pC@1
w:doit	[3Bh
w:don't	C=Bm
w:donc	W<8b
w:donné	_<MI
w:door	S8VN
w:dopo	@&Qd
w:dos	D;<p
w:dossier	EFIc
w:droit	<M_J
w:due	UK-a
w:dura	H;bC
w:duración	C?q7
w:durante	<=3w
w:durata	:7o8
w:durch	9HBh
w:durée	F7q6
w:dus	678v
w:duurt	EAi9
w:dès	QaEA
w:défaut	Gc>C
w:délai	UP(W
w:dénonciation	U@LQ
w:départ	;>El
w:dépôt	HfI<
w:día	?S8_
w:dürfen	C=Ki
w:each	@ROV
w:een	Y6TP
w:eerder	?>Qa
w:eerste	G=]I
w:effect	MIaC
w:eigen	9HWV
w:ein	6QEe
w:einde	ZB:Q
w:eine	IcQB
w:einer	P<>]
w:einhaltung	eFG=
w:einmal	AFaC
w:eintrag	JBHe
w:einwendungen	L8Lh
w:either	eJBB
w:elk	>HSX
w:elke	V96_
w:elle	c4Z>
w:email	UH<R
w:empty	9HIk
w:end	K<M[
w:ende	cELA
w:endet	MIe:
w:ending	BEp2
w:ends	HG;a
w:enough	eLL=
w:ensuite	V>;a
w:enter	=MLd
w:entonc	S?ZK
w:entrega	JAHg
w:entro	+a5V
w:equipo	E:S_
w:er	X:UL
w:era	77aT
w:erhalt	AcIB
w:erhalten	FdI@
w:es	[O^9
w:esa	GIg:
w:escrito	cCK@
w:ese	aESC
w:essere	:;Qd
w:est	U=TN
w:esta	6_KH
w:este	NR:W
w:está	7D]P
w:etwa	>IEi
w:eur	Cd=F
w:euro	=TcB
w:every	<B4s
w:expir	GHaK
w:expiration	BJDb
w:expiry	SK?V
w:extend	aG:J
w:factura	4aGG
w:facture	?n>5
w:facturé	J2Dh
w:fait	WAa>
w:fall	j/K=
w:familia	=BNa
w:fare	<]@K
w:fattura	>fA=
w:faut	k>4<
w:faute	SI]@
w:fecha	X3QP
w:fermo	E?=l
w:fijo	;>aP
w:file	CKJa
w:fin	f6LB
w:final	BKLa
w:fine	q>>3
w:finisce	S>Bc
w:fino	GT;a
w:first	M?NX
w:fix	LDLa
w:fixed	@;cC
w:for	N:M[
w:form	H<Jh
w:forma	WbB@
w:formule	@Hl5
w:fr	?g7?
w:frai	:_DQ
w:free	@FBg
w:frist	_B8M
w:from	ZQ5O
w:further	RbO=
w:fällig	GfR9
w:für	V5PS
w:gaat	=BXQ
w:garantie	A9.}
w:garantía	M;6o
w:geben	NE=_
w:geef	;AIi
w:geen	H9<h
w:gegen	F-Hw
w:geht	iFB<
w:geld	@<Hl
w:geschlossen	KGi5
w:get	96;w
w:gilt	X3b>
w:give	Y7<S
w:given	_@U>
w:gli	MZ9N
w:go	<GBi
w:goed	B96p
w:graag	PT;R
w:grati	=>6q
w:gratuitement	BB:o
w:ha	:/^W
w:haben	K0Gh
w:hace	5V:W
w:had	P5RV
w:haga	B@Cd
w:hai	:Z]B
w:half	HDCa
w:has	R4KZ
w:hasta	9IWU
w:hat	K0ZW
w:have	T?/c
w:hay	n>4:
w:hear	^C?G
w:hebben	J6YY
w:hebt	7gY;
w:held	LJBb
w:herinner	CeI@
w:hiermit	Ci[2
w:hinweise	C7Bp
w:hoeft	E;ZZ
w:home	=D>n
w:house	ZE@P
w:hoy	M:<l
w:huur	?>Ld
w:huurder	H><h
w:hábil	-UPW
w:höchsten	<@?o
w:i	OS@S
w:ich	gEH<
w:igual	[Ia7
w:ihn	]E@H
w:ihnen	*Q0j
w:ihr	Z;[D
w:ihre	:DCh
w:ihrem	>JFg
w:ik	Q;ZK
w:ils	LcL<
w:im	QR@Q
w:immer	<ERa
w:inachtnem	cI:D
w:informe	BIFc
w:initial	MHe;
w:innerhalb	@aMH
w:innert	Cf>?
w:internet	CaY9
w:into	V:[L
w:invece	hD<B
w:inviata	E9<j
w:invitiamo	NfK9
w:invoice	CZ>M
w:iscritto	fHC<
w:issu	Kca4
w:issue	GX^>
w:it's	c8NC
w:its	KU?W
w:iva	O@8e
w:ja	ICBb
w:je	aVCC
w:jederzeit	3FBp
w:jetzt	;A5q
w:jour	HX=S
w:jusqu'au	O8TR
w:jusqu'à	?DLd
w:just	7IWX
w:kalenderjahr	LCAb
w:kan	M=7a
w:kann	L^?L
w:keep	XB_>
w:keine	7F>n
w:kept	IJ?f
w:klachten	I,Eu
w:km	LBAb
w:kommen	^_H:
w:komt	M@;d
w:kostenlo	GCId
w:krijgt	-[1^
w:kun	Y:3a
w:kunnen	EIEa
w:kunt	6>Bp
w:kwijtscheld	M;Kf
w:können	Q2?a
w:kündbar	QG@S
w:kündigen	[?CK
w:kündigungsfrist	c>4E
w:l	23?w
w:l'abbonamento	9A[M
w:l'abonnement	E<Ja
w:l'anno	XA=X
w:l'app	MD9e
w:l'avance	d<KA
w:l'envoi	=b?D
w:laat	a8=P
w:landlord	9VI^
w:lang	:,^P
w:langer	8<<o
w:las	EJ"m
w:lassen	??Gj
w:last	97WX
w:late	CS;X
w:laten	?C>i
w:later	4A?s
w:laufzeit	Q3d?
w:laut	RB@Y
w:lavorativi	P.@k
w:law	?NZP
w:lease	VHc:
w:least	VR5P
w:leest	9Gp/
w:left	@;<q
w:lei	7Y5Z
w:les	8Q1h
w:let	_;VD
w:letter	EX?P
w:lettre	aEKA
w:letzten	9<;p
w:ley	Ha:L
w:licence	MJbB
w:lift	JGCd
w:ligne	<ENf
w:like	H@aG
w:limite	82Av
w:livraison	V1Jg
w:llegado	aKIB
w:lo	WI/X
w:locataire	_?AL
w:location	;CaQ
w:loi	?OD[
w:long	aK?H
w:look	FD9n
w:loopt	[;TJ
w:looptijd	YFm-
w:lopende	]HU@
w:los	/Y"d
w:luego	C??e
w:länger	Q?BY
w:läuft	S>YH
w:m	@K[N
w:ma	PW9M
w:maand	MI?_
w:maar	eAZ7
w:mail	mO?8
w:make	@84r
w:mal	O=I[
w:mancanza	C[1X
w:massimo	A7>p
w:matter	BKCe
w:may	1>@{
w:me	mY?4
w:medico	DA1t
w:meer	T3>j
w:meet	=GAk
w:mehr	];RG
w:meld	=?<k
w:melden	='Ey
w:member	ZE<P
w:meno	a@=K
w:merci	a^<7
w:mes	7BFo
w:mese	?C9j
w:met	U0OU
w:metton	LmL2
w:mi	e:R:
w:miete	ZI?N
w:mijn	YD_:
w:mindesten	G>Be
w:mindestlaufzeit	NFj4
w:minimum	7;aU
w:minsten	Z<7R
w:mismo	K7UV
w:moet	W>>_
w:mogen	=?Bm
w:moin	Y4BW
w:mois	ZU^6
w:moment	-B4{
w:momento	/GBr
w:month	O>?a
w:mora	<25r
w:more	_:8Q
w:move	A=Eh
w:muss	a7<Q
w:más	9H4m
w:máximo	=A:m
w:médiateur	JAHb
w:médiation	LHFa
w:médical	FI?f
w:mínimo	S>aE
w:möglich	GCEa
w:n	SfN6
w:n'a	F=VV
w:n'est	Z@BN
w:na	4S=_
w:nach	-c-W
w:nada	L[Z>
w:nadat	GcIA
w:natural	Pe1B
w:ne	J.7m
w:need	ZA8O
w:nel	;]5P
w:net	?r14
w:netto	>a7F
w:neue	<ECk
w:new	,:aV
w:next	CE:g
w:ni	;]:O
w:nicht	cHHE
w:niente	=C>i
w:nieuwe	SG<W
w:no	]>QJ
w:noch	80Hp
w:nog	.a*a
w:noi	J?=b
w:noleggio	U?XI
w:norma	H@<m
w:nosotro	5>Gl
w:not	][:D
w:noth	QE3^
w:notice	WG6V
w:notifica	AaBD
w:notificación	MQ?T
w:notification	L;Je
w:notre	;W;X
w:nouveau	9G;n
w:nouvell	FK@g
w:nuestra	SW=M
w:nuestro	KbJB
w:nuevo	[04b
w:number	UF@W
w:numéro	I@[P
w:nuove	8LDh
w:nuovo	=D>k
w:nächste	dWC>
w:o	WV:P
w:obra	@;5o
w:oder	]7<b
w:off	9,Zc
w:offert	C;SU
w:office	e<HA
w:oggetto	>8iB
w:ogni	G:.v
w:ohne	VcJ<
w:old	EG:l
w:oltre	:b7J
w:om	4V:X
w:ombudsman	IGIc
w:on	K4XU
w:once	?M@^
w:online	4BCo
w:only	?A]I
w:ons	Z,NQ
w:onze	T?PO
w:ook	C:4n
w:op	NBeA
w:open	AB;k
w:opgezegd	=H<h
w:opnieuw	?C7q
w:opzeg	dLA>
w:opzegg	_J>J
w:opzeggen	k>:<
w:opzegtermijn	M3>a
w:or	cVI>
w:other	aA;E
w:otro	[5RJ
w:ou	Dk,G
w:oud	JJ8i
w:our	2SMa
w:out	G6Ga
w:ouvrabl	A;Bj
w:ouvré	F19o
w:over	OS9W
w:overeenkomst	FGe@
w:overmaken	MbN?
w:p	?GS]
w:paga	_/>Y
w:pagamento	6c:H
w:pagar	Hm;6
w:pagare	IaCB
w:pago	<K<a
w:paid	>V7V
w:paiement	=O<X
w:par	eMV8
w:para	[a6D
w:park	:?Ap
w:part	Z<GP
w:parte	U6XK
w:partei	VaGB
w:parti	WA=U
w:partire	HAEb
w:parviendra	D?Ih
w:pas	I,Cf
w:pasado	B=R[
w:pass	K=Fh
w:passé	Cd:L
w:payable	GwD(
w:payment	AW;S
w:pendant	;4Dm
w:per	a*HU
w:periode	^H?M
w:periodo	]@UE
w:permanencia	1@fK
w:pero	>:Ka
w:person	<F=n
w:petit	IE7g
w:peut	9/9|
w:piano	<?;l
w:più	>^BR
w:plan	QS;U
w:plazo	FLn9
w:please	Np=8
w:plus	E=?g
w:podrá	I4@h
w:poli	Y>XI
w:por	i;U<
w:porque	_bX4
w:possibile	CLIa
w:possible	;FAl
w:possono	=AGe
w:posto	P_5F
w:potenza	LAHe
w:pratica	JCIb
w:preaviso	f:6D
w:preavviso	a=AE
w:premie	D59o
w:premium	:BOa
w:première	FDFa
w:prend	HBHe
w:presentar	F:@m
w:presente	3q2<
w:previo	a<?H
w:prezzo	8EKc
w:price	9HLa
w:prij	aJBE
w:prima	V:?U
w:primero	C>;m
w:primo	Z8;Z
w:prior	]I>O
w:prix	@EPZ
w:prorogato	UI7^
w:prorrogado	XJa=
w:prossima	bEBB
w:provider	CHEd
w:provision	?QHW
w:prueba	G?SX
w:préavi	n..C
w:présent	F?N_
w:présente	KmK2
w:prévenir	4FCn
w:próximo	Sd[4
w:ps	@Ci;
w:pued	5A@p
w:puede	6H7m
w:puis	?TSN
w:put	?X9S
w:può	2L>i
w:période	:>]U
w:qr	LjL6
w:qualsiasi	9JHg
w:quando	3X9a
w:que	K8N]
w:queda	G-ZS
w:qui	fZP4
w:quien	aGDC
w:quindi	:X5V
w:quota	Wa>G
w:qué	>EST
w:raccomandata	ZWL@
w:rappel	8T@W
w:rata	@BDg
w:rate	V7XJ
w:rather	eMH<
w:reach	OR?U
w:read	BGEa
w:recedere	ABBd
w:recepción	KdCA
w:rechnung	8iB>
w:rechnungsdatum	KlF4
w:rechtzeitig	:GEi
w:recibo	:b3M
w:reclami	I?Fa
w:recommandé	gNE<
w:recommandée	kFO1
w:reconduction	N>PT
w:reconduite	XGa9
w:record	PJ;a
w:recour	F=If
w:reken	aaU6
w:rekenen	>XKO
w:remain	VJ?T
w:remboursement	K:Ig
w:remplacé	HB8n
w:rendez	??Ih
w:rendu	=9Ek
w:renewal	5N=o
w:renouvelle	fK_1
w:renouvelé	UJ8W
w:renovación	R@@V
w:rent	?O:f
w:rental	IBAb
w:renueva	eGW;
w:repart	aHPD
w:report	B9Hl
w:reposición	N3Ec
w:rest	8DXQ
w:resta	?D:p
w:reste	D<Cj
w:return	M2Ak
w:richiesta	>8Cn
w:ricorso	H1Bp
w:rien	85Bn
w:right	@a=E
w:rinnovo	L@aL
w:rinuncia	iLF9
w:ritardo	K=Dj
w:ritiro	a6BO
w:ruht	IDLb
w:rule	OD@[
w:runs	^EW>
w:règlement	VXW<
w:réception	OU8U
w:réclamation	G:Dk
w:régler	BbCA
w:réponse	ICDd
w:résiliation	m??7
w:s	f5Z<
w:sa	QM@T
w:sagt	eLJ<
w:saisir	KC>g
w:same	cF2M
w:sans	3IFh
w:sauf	b<ND
w:save	HJDa
w:scade	RCh6
w:scadenza	V5RN
w:schade	F=Dh
w:schreiben	HfC?
w:schriftelijk	s2>9
w:schriftlich	]@TD
w:scritta	IaW>
w:se	X<VJ
w:sein	[A;T
w:seit	B>?n
w:send	FU?U
w:sera	KF'k
w:service	NA<a
w:servicio	TN9S
w:shall	KH@]
w:sich	S3RW
w:sie	YH8V
w:siempre	=;Bl
w:siguient	:[<M
w:siguiente	Q?<a
w:since	E<;n
w:sind	<FUZ
w:siniestro	C89l
w:six	UL]@
w:so	Z7GR
w:socio	bHV<
w:soin	K9Hi
w:soit	VaT7
w:sola	?WHP
w:solito	H;;m
w:solo	_:RD
w:somme	A_W@
w:son	]+:W
w:sono	5P_F
w:sonst	aV;E
w:sont	<Z8T
w:sous	MS8V
w:souscrit	JMa@
w:später	@IEd
w:staat	XB:a
w:stand	E=?j
w:standard	cGI?
w:statt	D3TZ
w:stesse	aMEC
w:still	HE<j
w:stillschweigend	aK>J
w:stilzwijgend	aFQC
w:stoppen	aBX;
w:stuurt	c<CE
w:su	K@VT
w:sua	]B_>
w:subject	D>7k
w:suffit	aGIB
w:sul	hB2J
w:suo	TB6e
w:superada	HG8h
w:sur	OC5c
w:sus	KD?]
w:suspenso	E@Hh
w:tag	DKEc
w:take	<*Nx
w:tard	MU.X
w:tardar	GC>b
w:tarif	SA:]
w:tarjeta	LGaA
w:tauschen	HCJd
w:tegen	[>3U
w:tegenbericht	ZJ?P
w:telken	[@KL
w:tell	J6@f
w:tempo	5UL[
w:ten	HO9^
w:tenemo	AHDe
w:tenzij	b=>K
w:term	IGp4
w:terme	aA[?
w:termijn	e>PC
w:termina	<9TW
w:terminate	<JKc
w:terug	F;Bj
w:tevoren	X82R
w:textform	^C9R
w:than	E=7n
w:thank	KI?f
w:the	K<Qa
w:them	GGHb
w:there	Ua;I
w:there's	BMEe
w:they	a91J
w:this	7[OQ
w:ti	>F=k
w:tien	A?ZL
w:tiene	3FO_
w:time	KZ3R
w:toch	M<Ad
w:told	:A?j
w:tomador	UH;S
w:ton	XCc9
w:tous	K?Dh
w:tout	=16w
w:toute	Y8WG
w:transcurrido	Ka:M
w:tras	[:BT
w:trascorsi	D3@q
w:treinta	Z?AP
w:tribunal	HO=]
w:tu	R7_F
w:tutto	V4NU
w:término	aBa<
w:u	=ZWI
w:uit	=>Ma
w:uiterlijk	TH?V
w:un	bU?B
w:una	G:M_
w:und	[B^?
w:under	<DXT
w:unles	rIE4
w:unpaid	Ia=L
w:uns	i.IE
w:unter	h=E>
w:us	U::a
w:use	CIGf
w:uso	IBf>
w:usted	DGDa
w:uw	N-N_
w:va	a9>V
w:vale	;RZI
w:van	aQKA
w:vanaf	LQ1[
w:vanno	S=>c
w:vanzelf	=>k8
w:vast	@=bG
w:vencimiento	ae+>
w:vengono	GABg
w:verhuurder	5HCk
w:verlengd	bCQ>
w:verlengen	<IVU
w:verlängerung	?B6k
w:versement	@_CF
w:verser	HvD*
w:versé	C8Fi
w:vertragsende	QA?a
w:verzug	@YJO
w:vi	XT]:
w:viene	X:8a
w:vigencia	QAi6
w:vigente	:CWV
w:vigueur	II@b
w:vincolo	>EZL
w:visit	<FFj
w:vol	Y8TS
w:voldoen	OkN5
w:volta	=G8q
w:vom	F+Qg
w:voor	R/aL
w:vooraf	JR9a
w:voorhand	gA:A
w:voortgezet	SH3_
w:vorher	O1DZ
w:vos	N0Af
w:votre	a.cA
w:vraagt	>6Eq
w:vuole	gBP8
w:vóór	QJ8_
w:wait	YH:U
w:want	jE<;
w:warn	OD@Z
w:warranty	KCAe
w:was	75Q]
w:we	T76a
w:we'll	2UaL
w:weer	L;Ca
w:weiter	F@Ia
w:weitere	KH@a
w:wenn	ZO:Q
w:wer	P<8Y
w:werden	9O=d
w:weten	Q69Y
w:where	NJ?a
w:which	E;Pa
w:who	d[;=
w:wie	SL,Y
w:wij	:PHa
w:will	=NIb
w:winter	ZIf7
w:wir	?^9Y
w:with	?GNa
w:within	:U<[
w:without	BW<X
w:wollen	fHI:
w:worden	M.4m
w:would	NI>Z
w:writ	a;LE
w:written	eC<E
w:wurde	MBaC
w:während	JBHe
w:x	>I1g
w:y	K@]N
w:ya	N6LZ
w:year	s@K2
w:you	A<V_
w:you're	MAaD
w:your	M>aH
w:zahlung	@ZHL
w:zeggen	SW5O
w:zeit	XZ:D
w:zelf	F>Hb
w:zich	M<;e
w:zij	TJ9V
w:zijn	U^5H
w:zit	SBb>
w:zonder	LE9b
w:zu	.^3Z
w:zugang	=f>@
w:zum	qK7;
w:zur	8C>i
w:{x}	Q:jC
w:¤	/SNZ
w:à	Z];H
w:ça	LW?Z
w:è	G9Ib
w:écrit	R7TP
w:été	21][
w:être	G/Au
w:überweisen	<cJB`,
};
